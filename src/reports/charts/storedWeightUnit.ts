import { GlobalSettings } from '#/core/settings/GlobalSettings';

/** What a bare stored weight counts: pounds and ounces are kept as ounces. */
export const storedWeightUnit = () =>
  GlobalSettings.WeightUnit === 'lbs-oz' ? 'oz' : (GlobalSettings.WeightUnit ?? '');
