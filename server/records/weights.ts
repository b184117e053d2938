/** Ounces in one of each unit, by the names that the settings offer. Pounds and ounces travel as ounces. */
const units = {
  Ounces: { slug: 'oz', ounces: 1 },
  Pounds: { slug: 'lbs', ounces: 16 },
  'Pound/Ounces': { slug: 'lbs-oz', ounces: 1 },
  Grams: { slug: 'g', ounces: 1 / 28.349523125 },
  Kilograms: { slug: 'kg', ounces: 1000 / 28.349523125 },
} as const;

export type WeightUnit = keyof typeof units;

export const weightUnit = (name: unknown): WeightUnit =>
  typeof name === 'string' && name in units ? (name as WeightUnit) : 'Pounds';

export const unitSlug = (unit: WeightUnit) => units[unit].slug;

const rounded = (value: number) => Math.round(value * 100) / 100;

export const inUnit = (ounces: number, unit: WeightUnit) => rounded(ounces / units[unit].ounces);

/** Reads what a form sends: a number, or a text that starts with one. */
export function toOunces(value: unknown, unit: WeightUnit): number | null {
  const number = Number.parseFloat(String(value));
  return Number.isFinite(number) ? number * units[unit].ounces : null;
}

export function weightText(ounces: number | null | undefined, unit: WeightUnit): string {
  if (!ounces) return '';
  if (unit !== 'Pound/Ounces') return `${inUnit(ounces, unit)} ${units[unit].slug}`;
  const whole = Math.round(ounces);
  return `${Math.floor(whole / 16)} lbs ${whole % 16} oz`;
}
