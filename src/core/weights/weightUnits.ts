import { GlobalSettings } from '#/core/settings/GlobalSettings';

/** The units by the names that records have for them, each with its short name and its weight in ounces. */
const units = {
  Ounces: { slug: 'oz', ounces: 1 },
  Pounds: { slug: 'lbs', ounces: 16 },
  /** Entered as pounds and ounces, and counted in ounces. */
  'Pound/Ounces': { slug: 'lbs-oz', ounces: 1 },
  Grams: { slug: 'g', ounces: 1 / 28.349523125 },
  Kilograms: { slug: 'kg', ounces: 1000 / 28.349523125 },
} as const;

export type WeightUnit = keyof typeof units;

/** A weight in the unit in which it was entered or stored. `amountIn` converts it. */
export type Weight = { readonly amount: number; readonly unit: WeightUnit };

export const isWeight = (value: unknown): value is Weight =>
  typeof value === 'object' && value !== null && 'amount' in value && 'unit' in value;

const named = (name: string | null | undefined) =>
  (Object.keys(units) as WeightUnit[]).find((unit) => unit === name || units[unit].slug === name);

export const accountUnit = (): WeightUnit => named(GlobalSettings.WeightUnit) ?? 'Pounds';

/** The unit of a record by its name or short name. A record from a list may have none: then it is the account's. */
export const unitOf = (name: string | null | undefined): WeightUnit => named(name) ?? accountUnit();

/** The unit to show behind a number. Pounds and ounces are already named in their text. */
export const unitLabel = (unit: WeightUnit) => (unit === 'Pound/Ounces' ? '' : units[unit].slug);

export const amountIn = (wanted: WeightUnit, { amount, unit }: Weight): number =>
  wanted === unit ? amount : Number(((amount * units[unit].ounces) / units[wanted].ounces).toFixed(4));
