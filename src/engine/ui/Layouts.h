#pragma once

// How often boxes have been brought to new places: who goes by them looks again when this has grown.
long layoutsDone();
