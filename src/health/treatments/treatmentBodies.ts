import type { Ailment, AilmentBody } from '#/api/health/Ailment';
import type { Treatment, TreatmentBody } from '#/api/health/Treatment';
import type { Id } from '#/api/records';
import { type Day, readDay, thisDay } from '#/core/dates/Day';
import type { Edit } from '#/core/records/Edit';
import { applyEdit } from '#/core/records/applyEdit';
import { readMedication } from '#/ui/fields/medicationFigures';
import type { Medication } from '#/ui/fields/MedicationFields';

type Named = { id: Id; label: string };

/** All that the treatment form holds. */
export type TreatmentDraft = {
  /** Of the animals chosen below, the one that the record is about. */
  isKit: boolean;
  breeder: Named | null;
  litter: Named | null;
  kit: Named | null;
  ailment: { name: string; symptom: string; notes: string };
  start_date: Day | null;
  name: string;
  notes: string;
  medication: Medication;
};

const amounts = ['dosage_value', 'weight_value', 'schedule_value', 'withdrawal_value'] as const;
const texts = [
  'medication',
  'method',
  'type',
  'dosage_type',
  'weight_type',
  'schedule_type',
  'withdrawal_type',
] as const;

/** Every member as a text. */
export const medicationOf = (given: { readonly [Member in keyof Medication]?: unknown }) =>
  Object.fromEntries([...texts, ...amounts].map((name) => [name, String(given[name] ?? '')])) as Medication;

/** An empty amount stands for 1. */
export function withAmounts(medication: Medication): Medication {
  const filled = amounts.map((name) => [name, medication[name] || '1']);
  return { ...medication, ...(Object.fromEntries(filled) as Pick<Medication, (typeof amounts)[number]>) };
}

/** What the form starts with: the treatment to change, or one for an ailment. */
export function draftOf(treatment?: Treatment, ailment?: Ailment): TreatmentDraft {
  const { breeder, kit } = treatment ?? ailment ?? {};
  return {
    isKit: !breeder && Boolean(kit),
    breeder: breeder ? { id: breeder.id, label: breeder.name } : null,
    litter: null,
    kit: kit && !breeder ? { id: kit.id, label: kit.given_id ?? '' } : null,
    ailment: { name: '', symptom: '', notes: '' },
    start_date: treatment ? readDay(treatment.start_date) : thisDay(),
    name: treatment?.name ?? '',
    notes: treatment?.notes ?? '',
    medication: medicationOf(treatment ?? {}),
  };
}

/** What the form holds, over the treatment as the server has it now. Each amount counts by itself. */
function draftOver(newest: Treatment, edit: Edit<TreatmentDraft>) {
  const now = { ...draftOf(newest), start_date: newest.start_date };
  const [from, to] = [edit.from.medication ?? {}, edit.to.medication ?? {}];
  return { ...applyEdit(now, edit), medication: applyEdit(now.medication, { from, to }) };
}

/** The one animal that the record is about, if any. */
const animalOf = ({ isKit, breeder, kit }: Pick<TreatmentDraft, 'isKit' | 'breeder' | 'kit'>) => ({
  breederId: isKit ? null : numberOf(breeder),
  kitId: isKit ? numberOf(kit) : null,
});

const numberOf = (named: Named | null) => (named ? Number(named.id) : null);

/** The ailment that a health record begins with. */
export function ailmentBody(draft: TreatmentDraft): AilmentBody {
  const { breederId, kitId } = animalOf(draft);
  const { name, symptom, notes } = draft.ailment;
  return {
    breeder_id: breederId,
    name,
    symptom,
    start_date: draft.start_date,
    notes,
    status: 'active',
    kit_id: kitId,
  };
}

export function newTreatment(draft: TreatmentDraft, ailmentId: number | null): TreatmentBody {
  const { breederId, kitId } = animalOf(draft);
  return {
    breeder_id: breederId,
    kit_id: kitId ?? '',
    name: draft.name,
    start_date: draft.start_date,
    ...withAmounts(readMedication(draft.medication)),
    notes: draft.notes,
    symptoms: draft.ailment.symptom,
    ailment_id: ailmentId,
  };
}

export function changedTreatment(treatment: Treatment, edit: Edit<TreatmentDraft>): TreatmentBody {
  const draft = draftOver(treatment, edit);
  const { breederId, kitId } = animalOf(draft);
  return {
    ...treatment,
    breeder_id: kitId ? '' : (breederId ?? undefined),
    kit_id: kitId ?? '',
    ailment_id: treatment.ailment?.id ?? '',
    name: draft.name,
    start_date: draft.start_date,
    ...readMedication(draft.medication),
    notes: draft.notes,
  };
}
