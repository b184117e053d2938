import { GlobalSettings } from '#/core/settings/GlobalSettings';

/** A stored weight as it stands on an axis: decimal pounds for pounds and ounces, to the nearest hundredth. */
export function chartWeight(stored: number | null | undefined) {
  const weight = (stored ?? 0) / (GlobalSettings.WeightUnit === 'lbs-oz' ? 16 : 1);
  // 100 * 1.005 is 100.49999999999999 to a computer, and its half would be lost.
  return Math.round(100 * weight + 1e-9) / 100;
}
