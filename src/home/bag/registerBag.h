/*
 * Declares the call that ties the bag's windows to the hub.
 */
#pragma once

void registerBag(class ControllCenter& hub);
