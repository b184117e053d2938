/*
 * Keeps ailments and the treatments given for them, each tied to a breeder or a kit by id. Both
 * kinds are listed through one generic filter and turned into answers just for the page asked for.
 * An ailment's answer nests its treatments, found by ailment_id, while a treatment's answer
 * carries a short form of its ailment. Saving replaces the stored record whole after checking name
 * and start date.
 */
import { briefBreeder } from '../answers/briefBreeder';
import { refused } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Ailment, Treatment } from '../records/Barn';
import { addDays, type Day } from '../records/days';
import { finds, pageOf, sorted, within } from '../records/pages';
import { number, text } from '../records/values';

/**
 * Months and years are counted as fixed lengths, so a withdrawal of one month ends 30 days on,
 * whatever the calendar month.
 */
const daysIn: Record<string, number> = { days: 1, weeks: 7, months: 30, years: 365 };

/**
 * The text fields of a treatment. They are stored together under details, and showTreatment
 * spreads them back to the top level for the client.
 */
const details = [
  'name',
  'medication',
  'method',
  'type',
  'dosage_value',
  'dosage_type',
  'weight_value',
  'weight_type',
  'schedule_value',
  'schedule_type',
  'withdrawal_value',
  'withdrawal_type',
  'notes',
  'symptoms',
] as const;

/**
 * An id of 0 stands for no animal and is shown as null. An id whose record is gone is still sent,
 * with null for the animal itself.
 */
function showAnimal({ breeder_id, kit_id }: Ailment | Treatment, { barn, format }: AccountCall) {
  const [breeder, kit] = [barn.breeders.get(breeder_id), barn.kits.get(kit_id)];
  return {
    breeder_id: breeder_id || null,
    kit_id: kit_id || null,
    breeder: breeder ? briefBreeder(breeder, format) : null,
    kit: kit ? { id: kit.id, given_id: kit.given_id, prefix: kit.prefix, litter_id: kit.litter_id } : null,
  };
}

function showTreatment(treatment: Treatment, call: AccountCall) {
  const { format, barn } = call;
  const { details: texts, ...rest } = treatment;
  const ailment = barn.ailments.get(treatment.ailment_id);
  // An unknown or missing unit counts as days. A value of 2 with "weeks" gives 14 days after the
  // start date; a value of 0 leaves the end date empty.
  const withdrawal = number(texts.withdrawal_value) * (daysIn[texts.withdrawal_type ?? ''] ?? 1);
  return {
    ...rest,
    ...texts,
    start_date: format.day(treatment.start_date),
    withdrawal_end: withdrawal ? format.day(addDays(treatment.start_date, withdrawal)) : '',
    ailment: ailment ? { id: ailment.id, name: ailment.name, symptom: ailment.symptom } : null,
    ...showAnimal(treatment, call),
  };
}

const showAilment = (ailment: Ailment, call: AccountCall) => ({
  ...ailment,
  start_date: call.format.day(ailment.start_date),
  cured_date: call.format.day(ailment.cured_date) ?? '',
  ...showAnimal(ailment, call),
  treatments: [...call.barn.treatments.values()]
    .filter(({ ailment_id }) => ailment_id === ailment.id)
    .map((treatment) => showTreatment(treatment, call)),
});

function listRecords<T extends Ailment | Treatment>(records: Iterable<T>, kind: string, call: AccountCall) {
  const { query, format } = call;
  // The kind is part of the query names. Passing "start_date][from" closes the bracket early on
  // purpose: for ailments it yields filters[ailment_start_date][from].
  const filter = (name: string) => query.get(`filters[${kind}_${name}]`);
  const range = [
    format.readDay(filter('start_date][from')),
    format.readDay(filter('start_date][to')),
  ] as const;
  const breeder = number(query.get('breeder_id'));
  // The details property tells a treatment from an ailment, so the search covers all of a
  // treatment's texts, but the name, symptom and notes of an ailment.
  const rows = [...records].filter(
    (row) =>
      (!filter('status') || row.status === filter('status')) &&
      (!breeder || row.breeder_id === breeder) &&
      within(row.start_date, ...range) &&
      finds(
        query.get('query'),
        ...('details' in row ? Object.values(row.details) : [row.name, row.symptom, row.notes]),
      ),
  );
  return pageOf(sorted(rows, `${query.get('sort') ?? 'start_date'}|${query.get('order') ?? 'asc'}`), query);
}

/**
 * Saving an ailment that is already cured keeps its first cure date. Any other status clears the
 * date, so an ailment reopened and cured again gets the new day.
 */
const curedOn = (status: string, old: Ailment | undefined, today: Day) =>
  status === 'cured' ? (old?.cured_date ?? today) : null;

function saveAilment(call: AccountCall, id: number) {
  const { barn, body, format } = call;
  const start = format.readDay(body.start_date);
  if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
  if (!start) return refused({ start_date: 'The start date is not a valid date.' });
  // Lowercased because curedOn and saveTreatment compare with "cured" exactly; an empty status
  // means active.
  const status = text(body.status).toLowerCase() || 'active';
  // The old record must be read for the cure date before the new one takes its place in the map.
  const ailment: Ailment = {
    id,
    name: text(body.name),
    symptom: text(body.symptom),
    notes: text(body.notes),
    start_date: start,
    cured_date: curedOn(status, barn.ailments.get(id), format.today),
    status,
    breeder_id: number(body.breeder_id),
    kit_id: number(body.kit_id),
  };
  barn.ailments.set(id, ailment);
  return showAilment(ailment, call);
}

function saveTreatment(call: AccountCall, id: number) {
  const { barn, body, format } = call;
  const start = format.readDay(body.start_date);
  if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
  if (!start) return refused({ start_date: 'The start date is not a valid date.' });
  // The status follows the linked ailment as it stands at this moment and isn't taken from the
  // body. Without a known ailment the treatment is active.
  const treatment: Treatment = {
    id,
    start_date: start,
    ailment_id: number(body.ailment_id),
    breeder_id: number(body.breeder_id),
    kit_id: number(body.kit_id),
    status: barn.ailments.get(number(body.ailment_id))?.status === 'cured' ? 'cured' : 'active',
    details: Object.fromEntries(details.map((name) => [name, text(body[name])])),
  };
  barn.treatments.set(id, treatment);
  return showTreatment(treatment, call);
}

export const healthRoutes: Routes = {
  'GET admin/ailments': (call) => {
    // The page holds raw records, so the costlier lookup of animals and treatments runs for its
    // rows alone.
    const page = listRecords(call.barn.ailments.values(), 'ailment', call);
    return { ailments: { ...page, data: page.data.map((ailment) => showAilment(ailment, call)) } };
  },
  'POST admin/ailments': (call) => saveAilment(call, call.world.nextId()),
  'PUT admin/ailments/:id': (call) => {
    const id = number(call.params.id);
    return call.barn.ailments.has(id) ? saveAilment(call, id) : undefined;
  },
  'DELETE admin/ailments/:id': ({ barn, params }) =>
    barn.ailments.delete(number(params.id)) ? { message: 'Ailment deleted successfully.' } : undefined,

  'GET admin/treatments': (call) => {
    const page = listRecords(call.barn.treatments.values(), 'treatment', call);
    return { treatments: { ...page, data: page.data.map((treatment) => showTreatment(treatment, call)) } };
  },
  'POST admin/treatments': (call) => saveTreatment(call, call.world.nextId()),
  'PUT admin/treatments/:id': (call) => {
    // An update must name an existing treatment; otherwise saving would create one under an id
    // that nextId didn't hand out.
    const id = number(call.params.id);
    return call.barn.treatments.has(id) ? saveTreatment(call, id) : undefined;
  },
  'DELETE admin/treatments/:id': ({ barn, params }) =>
    barn.treatments.delete(number(params.id)) ? { message: 'Treatment deleted successfully.' } : undefined,
};
