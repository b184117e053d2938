import type { Breeder } from '#/api/breeders/Breeder';
import type { Kit } from '#/api/kits/Kit';
import type { WithDays } from '#/core/dates/Day';
import type { Treatment } from './Treatment';

export type HealthBreeder = Pick<Breeder, 'id' | 'name' | 'tattoo' | 'cage' | 'image'>;
export type HealthKit = Pick<Kit, 'id' | 'given_id' | 'prefix' | 'litter_id'>;

/** An illness or problem of one breeder or one kit. Dates are texts in the user's date format. */
export type Ailment = {
  id: number;
  name: string;
  symptom?: string | null;
  notes?: string | null;
  start_date?: string | null;
  /** Set by the server. */
  cured_date?: string | null;
  status: 'active' | 'suspended' | 'cured';
  breeder_id?: number | '' | null;
  kit_id?: number | '' | null;
  breeder?: HealthBreeder | null;
  kit?: HealthKit | null;
  treatments?: Treatment[];
};

export type AilmentBody = Partial<WithDays<Ailment, 'start_date'>>;
