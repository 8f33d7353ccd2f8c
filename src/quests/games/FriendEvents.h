#pragma once

// Pages of the phone behind the links that friends send. They take the messenger's place, and hide the phone's keys.
void openStageEvent();   // Lila's concert tickets
void openCouponEvent();  // Mika's coupons
