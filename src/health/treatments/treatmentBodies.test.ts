import type { Ailment } from '#/api/health/Ailment';
import type { Treatment } from '#/api/health/Treatment';
import {
  ailmentBody,
  changedTreatment,
  draftOf,
  medicationOf,
  newTreatment,
  type TreatmentDraft,
  withAmounts,
} from './treatmentBodies';

const breeder = { id: 4, name: 'Acorn' };
const kit = { id: 31, given_id: 'L7-1', litter_id: 7 };
const ailment = (animal: Partial<Ailment>) => ({ id: 9, name: 'Ear mites', ...animal }) as Ailment;

test.each<[string, Ailment | undefined, object]>([
  ['of a breeder', ailment({ breeder }), { breeder_id: 4, kit_id: '', ailment_id: 9 }],
  ['of a kit', ailment({ kit }), { breeder_id: null, kit_id: 31, ailment_id: 9 }],
  ['of no animal', undefined, { breeder_id: null, kit_id: '', ailment_id: null }],
])('a new treatment %s names that animal, and an empty amount stands for 1', (_, of, ids) => {
  const draft = draftOf(undefined, of);
  const body = newTreatment({ ...draft, medication: medicationOf({ dosage_value: 0.2 }) }, of?.id ?? null);
  expect(body).toMatchObject({
    ...ids,
    ...{ dosage_value: '0.2', weight_value: '1', schedule_value: '1', withdrawal_value: '1' },
    ...{ dosage_type: '', symptoms: '' },
  });
});

test.each([
  [{ breeder }, { breeder_id: 4, kit_id: '' }],
  [{ kit }, { breeder_id: '', kit_id: 31 }],
  [{}, { breeder_id: undefined, kit_id: '' }],
])('a changed treatment of %j keeps its animal, its day and its empty amounts', (animal, ids) => {
  const treatment = {
    id: 5,
    name: 'Drops',
    start_date: '03/04/2026',
    schedule_value: 2,
    ...animal,
  } as Treatment;
  expect(changedTreatment(treatment, { from: draftOf(treatment), to: draftOf(treatment) })).toMatchObject({
    ...{ id: 5, name: 'Drops', start_date: '03/04/2026', ailment_id: '' },
    ...{ schedule_value: '2', dosage_value: '' },
    ...ids,
  });
});

test('a health record is about the animal that the switch shows, whatever was chosen before', () => {
  const chosen: TreatmentDraft = {
    ...draftOf(),
    breeder: { id: 4, label: 'Acorn' },
    litter: { id: 7, label: 'L7' },
    kit: { id: 31, label: 'L7-1' },
  };
  expect(ailmentBody(chosen)).toMatchObject({ breeder_id: 4, kit_id: null });
  expect(ailmentBody({ ...chosen, isKit: true })).toMatchObject({ breeder_id: null, kit_id: 31 });
  expect(ailmentBody({ ...chosen, isKit: true, kit: null })).toMatchObject({
    breeder_id: null,
    kit_id: null,
  });
});

test('a template fills every amount', () => {
  expect(
    withAmounts(medicationOf({ medication: 'Ivermectin', dosage_value: 2, weight_value: null })),
  ).toEqual({
    ...{ medication: 'Ivermectin', method: '', type: '' },
    ...{ dosage_value: '2', dosage_type: '', weight_value: '1', weight_type: '' },
    ...{ schedule_value: '1', schedule_type: '', withdrawal_value: '1', withdrawal_type: '' },
  });
});
