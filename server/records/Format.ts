/*
 * Translates between stored values and what one account sees and sends. Days become texts in the
 * user's date pattern, ounces become the user's weight unit, and picture paths become full
 * addresses; the read methods go the other way. Pattern and unit are worked out once in the
 * constructor, so after a change of the user's settings a new instance is needed.
 */
import type { Picture, Weighing } from './Barn';
import { ageText, millisOf, readDay, writeDay, type Day } from './days';
import type { User } from './World';
import { record, text } from './values';
import { inUnit, toOunces, unitSlug, weightText, weightUnit, type WeightUnit } from './weights';

/**
 * Any setting but 'INT' puts the month first: 2024-03-04 is written 04/03/2024 for 'INT' and
 * 03/04/2024 otherwise. Reading depends on the same pattern, since such a text fits both orders.
 */
export const dayPattern = (user: User) => (user.date_format === 'INT' ? 'DD/MM/YYYY' : 'MM/DD/YYYY');

/** Turns what the rabbitry keeps into the texts and units of one account, and back. */
export class Format {
  readonly pattern: string;
  readonly unit: WeightUnit;

  constructor(
    user: User,
    readonly today: Day,
    /** The address of this server as the app reached it, ending in "/". */
    readonly root: string,
  ) {
    this.pattern = dayPattern(user);
    this.unit = weightUnit(user.general_weight_units);
  }

  day = (day: Day | null) => day && writeDay(day, this.pattern);
  readDay = (value: unknown) => readDay(value, this.pattern);
  /** A moment, as the server stamps status changes. */
  stamp = (day: Day | null) => day && `${day} 12:00:00`;
  age = (born: Day | null) => ageText(born, this.today);
  weight = (ounces: number) => inUnit(ounces, this.unit);
  weightText = (ounces: number | null | undefined) => weightText(ounces, this.unit);
  /**
   * Input without a readable weight becomes 0, which readWeighings then drops.
   */
  ounces = (value: unknown, unit: unknown = this.unit) => toOunces(value, weightUnit(unit)) ?? 0;

  weighings(weighings: Weighing[]) {
    // The first three lists are parallel: the same index means the same weighing. An unknown day,
    // kept as 0, is sent as null.
    return {
      weight: weighings.map(({ ounces }) => this.weight(ounces)),
      weight_date: weighings.map(({ at }) => at || null),
      weight_slug_array: weighings.map(({ ounces }) => this.weightText(ounces)),
      weight_slug: this.weightText(latest(weighings)?.ounces),
      weight_unit: this.unit,
      weight_unit_short: unitSlug(this.unit),
    };
  }

  /** Reads the parallel lists of a form; a weight without a date counts as today's. */
  readWeighings(weights: unknown, dates: unknown, unit: unknown): Weighing[] {
    const at = Array.isArray(dates) ? dates : [];
    // Weights are paired with dates before empty ones are filtered out. With weights 0 and 5, the
    // 5 keeps the second date; filtering first would give it the first.
    return (Array.isArray(weights) ? weights : [])
      .map((weight, index) => ({
        ounces: this.ounces(weight, unit ?? this.unit),
        at: typeof at[index] === 'number' ? at[index] : millisOf(this.today),
      }))
      .filter(({ ounces }) => ounces > 0);
  }

  picture = (picture: Picture | null, fallback: string): Picture => ({
    ...(picture ?? noPicture),
    path: this.address(picture?.path || fallback),
  });

  /**
   * A path that starts with a scheme, such as "https:", is left alone; others are taken as
   * relative to this server.
   */
  address = (path: string) => (/^[a-z]+:/.test(path) ? path : this.root + path);

  readPicture(value: unknown): Picture | null {
    const sent = record(value);
    // Undoes address(), so the stored path does not depend on the address by which the app reached
    // the server. The default picture is stored as none.
    const path = text(sent.path).replace(this.root, '');
    if (!path || path.endsWith('/default.jpg')) return null;
    return { ...noPicture, name: text(sent.name), path };
  }
}

const noPicture: Picture = { name: '', path: '', oldImage: '', delete: false, temp: false };

/**
 * The list need not be sorted. On equal times the earlier entry wins: times 5, 9, 9 give the
 * second one. An empty list gives undefined.
 */
export const latest = (weighings: Weighing[]) =>
  weighings.reduce<Weighing | undefined>(
    (last, next) => (last && last.at >= next.at ? last : next),
    undefined,
  );
