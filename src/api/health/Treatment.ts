import type { WithDays } from '#/core/dates/Day';
import type { Ailment, HealthBreeder, HealthKit } from './Ailment';

/** A course of medication, for an ailment as a rule. Numbers travel as the texts that the user typed. */
export type Treatment = {
  id: number;
  name: string;
  /** A text in the user's date format. */
  start_date?: string | null;
  medication?: string | null;
  method?: string | null;
  type?: string | null;
  dosage_value?: number | string | null;
  dosage_type?: string | null;
  weight_value?: number | string | null;
  weight_type?: string | null;
  schedule_value?: number | string | null;
  schedule_type?: string | null;
  withdrawal_value?: number | string | null;
  withdrawal_type?: string | null;
  /** Set by the server. */
  withdrawal_end?: string | null;
  notes?: string | null;
  symptoms?: string | null;
  /** Set by the server. */
  status?: 'active' | 'cured';
  ailment_id?: number | '' | null;
  breeder_id?: number | '' | null;
  kit_id?: number | '' | null;
  ailment?: Pick<Ailment, 'id' | 'name' | 'symptom'> | null;
  breeder?: HealthBreeder | null;
  kit?: HealthKit | null;
};

export type TreatmentBody = Partial<WithDays<Treatment, 'start_date'>>;
