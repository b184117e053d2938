import { changeUser } from '#/core/settings/currentSettings';
import type { PedigreeSettings } from '#/core/settings/PedigreeSettings';
import type { FeatureFlag, HelpSection, User } from '#/core/settings/UserSettings';

type Setting = string | null | undefined;

type DisplaySettings = {
  /** Patterns for Day.js; unset until the account's settings are known. */
  DateFormat: Setting;
  DateFormatShort: Setting;
  /** ISO 4217. */
  Currency: Setting;
  /** "lbs-oz" means pounds and ounces, and weights held as total ounces. */
  WeightUnit: Setting;
  GeneralWeightUnits: Setting;
  DefaultBreed: Setting;
  DefaultPrefix: Setting;
  PedigreeSettings: PedigreeSettings;
  Features: readonly FeatureFlag[];
  HelpSection: HelpSection | null;
};

const current: DisplaySettings = {
  DateFormat: undefined,
  DateFormatShort: undefined,
  Currency: undefined,
  WeightUnit: undefined,
  GeneralWeightUnits: undefined,
  DefaultBreed: undefined,
  DefaultPrefix: undefined,
  PedigreeSettings: {},
  Features: [],
  HelpSection: null,
};

/** What screens read of the account while they draw. */
export const GlobalSettings: Readonly<DisplaySettings> = current;

export function SetGlobalSettings(
  currency: Setting,
  dateFormat: Setting,
  dateFormatShort: Setting,
  weightUnit: Setting,
  defaultBreed: Setting,
  user: Pick<User, 'general_weight_units' | 'pedigree_settings'> & { default_prefix?: string | null },
  features?: readonly FeatureFlag[] | null,
  helpSection?: HelpSection | null,
) {
  Object.assign(current, {
    DateFormat: dateFormat,
    DateFormatShort: dateFormatShort,
    Currency: currency,
    WeightUnit: weightUnit,
    GeneralWeightUnits: user.general_weight_units,
    DefaultBreed: defaultBreed,
    DefaultPrefix: user.default_prefix,
    PedigreeSettings: user.pedigree_settings ?? {},
    Features: features ?? [],
    HelpSection: helpSection ?? null,
  } satisfies DisplaySettings);
}

/** Takes over the account's date format, units and currency. */
export function setFormats(user: User) {
  current.DateFormat = user.date_format_js;
  current.DateFormatShort = user.date_format_js_short;
  current.WeightUnit = user.weight_slug;
  current.GeneralWeightUnits = user.general_weight_units;
  current.Currency = user.currency;
}

/** Adopts pedigree settings that the server has accepted, also for the next save of the whole account. */
export function setPedigreeSettings(settings: PedigreeSettings) {
  current.PedigreeSettings = settings;
  changeUser({ pedigree_settings: settings }).catch((error: unknown) =>
    console.warn('The pedigree settings were not stored', error),
  );
}

export function isFeatureOn(key: string) {
  return current.Features.some((feature) => feature.key === key && feature.status === 'active');
}
