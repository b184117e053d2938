/** Well above what walking, or setting the phone down, does to it; a phone at rest measures 1. */
const jolt = 1.8;
const joltsOfAShake = 3;
const longestShake = 1000;
const restAfterwards = 1500;

/** Tells a shake from other movements, by the acceleration in units of gravity and its time. */
export function shakeDetector(): (acceleration: number, time: number) => boolean {
  let jolts: number[] = [];
  let deafUntil = 0;
  return (acceleration, time) => {
    if (acceleration < jolt || time < deafUntil) return false;
    jolts = [...jolts.filter((earlier) => time - earlier <= longestShake), time];
    if (jolts.length < joltsOfAShake) return false;
    jolts = [];
    deafUntil = time + restAfterwards;
    return true;
  };
}
