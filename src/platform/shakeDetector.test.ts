import { shakeDetector } from './shakeDetector';

/** How many shakes the detector tells of, given a sample of the acceleration every 100 ms. */
function shakesIn(samples: number[]) {
  const isShaken = shakeDetector();
  return samples.filter((acceleration, index) => isShaken(acceleration, index * 100)).length;
}

const still = (count: number) => Array.from({ length: count }, () => 1);
const shaking = [2.4, 0.6, 2.8, 2.1, 0.4, 2.6, 2.2, 0.9];

test.each([
  ['a walk through the barn', [1.3, 0.8, 1.5, 0.7, 1.4, 0.9, 1.6], 0],
  ['a phone put down hard', [1, 3.5, 2, 1, 1], 0],
  ['jolts far apart', [2.5, ...still(12), 2.5, ...still(12), 2.5], 0],
  ['one long shake', [...shaking, ...shaking], 1],
  ['two shakes', [...shaking, ...still(20), ...shaking], 2],
])('%s', (_movement, samples, shakes) => expect(shakesIn(samples)).toBe(shakes));
