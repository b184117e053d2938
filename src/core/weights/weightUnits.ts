import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { readWeight, type Weight } from './readWeight';

/** "Pound/Ounces" and "Ounces" are held in ounces, and so is a weight without a unit. */
const ouncesPerUnit: Record<string, number | undefined> = {
  Pounds: 16,
  Grams: 1 / 28.349523125,
  Kilograms: 1000 / 28.349523125,
};

type Unit = string | null | undefined;

const ouncesOf = (unit: Unit) => ouncesPerUnit[unit ?? ''] ?? 1;
const rounded = (weight: number) => Number(weight.toFixed(4));

/** A weight in the unit of a record, such as "Pounds", as ounces. */
export const toOunces = (weight: Weight, unit: Unit) => rounded(readWeight(weight) * ouncesOf(unit));

export const fromOunces = (ounces: number, unit: Unit) => rounded(ounces / ouncesOf(unit));

/** What the user weighs in, behind a bare number; pounds and ounces name themselves. */
export const userUnit = () =>
  GlobalSettings.WeightUnit === 'lbs-oz' ? '' : (GlobalSettings.WeightUnit ?? '');
