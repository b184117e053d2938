/*
 * Answers requests about the breeders of a barn, their categories, death reasons and export.
 * Creating and updating follow one path: `readBreeder` lays the sent members over a copy,
 * `problemsOf` checks the result, and only then is it put into the barn, so a refused request
 * leaves the stored breeder as it was. Status routes are wrapped in `change` or `changeSeveral`,
 * which look the breeders up and let a small handler alter them in place. Sales also touch the
 * ledger, and removal also touches the tasks.
 */
import { briefBreeder } from '../answers/briefBreeder';
import { eventNotes, offspring, showBreeder } from '../answers/breeder';
import { showLitter } from '../answers/litter';
import { refused, Reply } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Breeder } from '../records/Barn';
import { millisOf } from '../records/days';
import { isActive, pregnantDoes } from '../records/fates';
import { newBreeder } from '../records/newRecords';
import { contains, finds, pageOf, sorted, within } from '../records/pages';
import { readNotes } from '../records/readNotes';
import { sellFor, takeBack } from '../records/sales';
import { flag, ids, isRecord, list, number, record, text, type Json } from '../records/values';
import { listLitters } from './litterList';
import { subjectTasks } from './taskList';

/**
 * An id that is no number is read as 0, and an unknown one gives undefined.
 */
const breederOf = ({ barn, params }: AccountCall) => barn.breeders.get(number(params.id));

/**
 * Used for answers about a single breeder; the list leaves the event notes out.
 */
const answerWith = (breeder: Breeder, { barn, format }: AccountCall) => ({
  ...showBreeder(breeder, barn, format),
  event_notes: eventNotes(barn.tasks.values(), breeder.id, format),
});

/** Without a status only active breeders are listed, with several those that have one of them. */
function hasStatus(breeder: Breeder, query: URLSearchParams): boolean {
  // `all` wins over any status that is asked for as well.
  if (flag(query.get('all'))) return true;
  const asked = (['archived', 'culled', 'butchered', 'died', 'sold'] as const).filter((name) =>
    flag(query.get(name)),
  );
  if (!asked.length) return isActive(breeder);
  // Statuses are joined by "or": died=1 and sold=1 list breeders that died as well as those that
  // were sold. A sale has no switch of its own, so its date stands in for one.
  return asked.some((name) => (name === 'sold' ? breeder.sold_at : breeder[name]));
}

function listBreeders({ barn, query, format }: AccountCall) {
  // The app sends filters in brackets, so "cage" is read from `filters[cage]`.
  const filter = (name: string) => query.get(`filters[${name}]`);
  // The inner brackets close and reopen the outer ones: "aquired][from" becomes
  // `filters[aquired][from]`.
  const range = (name: string) =>
    [filter(`${name}][from`), filter(`${name}][to`)].map((value) => format.readDay(value)) as [
      string | null,
      string | null,
    ];
  const [born, aquired] = [range('date_of_birth'), range('aquired')];
  // Keeps the names whose filter has a value, so an empty field in the form does not narrow the
  // list.
  const texts = (['name', 'breed', 'cage', 'color', 'prefix', 'tattoo'] as const).filter(filter);
  // `bred` has three states. Missing, it lets everyone through; "1" keeps pregnant does and "0"
  // the other does. Bucks drop out as soon as it is given.
  const [sex, category, bred] = [query.get('sex'), filter('category_id'), filter('bred')];
  // Worked out once, then used for both the filter and the answers.
  const pregnant = pregnantDoes(barn);

  const rows = [...barn.breeders.values()].filter(
    (breeder) =>
      hasStatus(breeder, query) &&
      (!sex || breeder.sex === sex) &&
      (!category || String(breeder.category_id) === category) &&
      (!bred || (breeder.sex === 'doe' && pregnant.has(breeder.id) === (flag(bred) === 1))) &&
      texts.every((name) => contains(breeder[name], filter(name) ?? '')) &&
      within(breeder.date_of_birth, ...born) &&
      within(breeder.aquired, ...aquired) &&
      finds(
        query.get('searchQuery'),
        breeder.name,
        breeder.tattoo,
        breeder.cage,
        breeder.breed,
        breeder.color,
      ),
  );
  // Sorting and paging work on the stored records, so only the rows of one page are turned into
  // answers, while the total counts all matches.
  const page = pageOf(sorted(rows, query.get('order') ?? 'name|asc'), query);
  // Counted once for the whole page and handed to each `showBreeder` call.
  const counts = offspring(barn);
  const data = page.data.map((breeder) => showBreeder(breeder, barn, format, counts, pregnant));
  return { breeders: { ...page, data } };
}

function pickList({ barn, format }: AccountCall) {
  // No status is checked here, so archived or sold breeders can still be picked, for example as
  // ancestors.
  const rows = [...barn.breeders.values()];
  /** With all that a pedigree takes over from a breeder. */
  const show = (breeder: Breeder) => ({
    ...briefBreeder(breeder, format),
    aquired: format.day(breeder.aquired),
    registration_number: breeder.registration_number,
    champion_number: breeder.champion_number,
    legs: breeder.legs,
    genotype: breeder.genotype,
    v_w_du_genotype: breeder.v_w_du_genotype,
    ...format.weighings(breeder.weighings),
  });
  // A breeder whose sex is empty appears in neither list.
  const listed = (sex: string) => rows.filter((breeder) => breeder.sex === sex).map(show);
  return { bucks: listed('buck'), does: listed('doe') };
}

/** A category just named in the app comes with its name and the id of another one. */
function categoryOf({ barn, world }: AccountCall, id: unknown, name: string): number {
  // The name outranks the id. If id 3 is "Show" and the name sent is "Pets", the result is the
  // category called "Pets", created if need be. With no name the id decides.
  const known = barn.categories.get(number(id));
  // An unknown id without a name falls back to 1, the category that new breeders start with.
  if (!name || known?.name === name) return known?.id ?? 1;
  // Looks for the name before creating, so sending the same new name twice gives one category.
  const named = [...barn.categories.values()].find((category) => category.name === name);
  if (named) return named.id;
  const created = { id: world.nextId(), name, description: '' };
  barn.categories.set(created.id, created);
  return created.id;
}

const words = ['name', 'prefix', 'tattoo', 'cage', 'breed', 'color'] as const;
const papers = ['registration_number', 'champion_number', 'legs'] as const;

function readSex(value: unknown): Breeder['sex'] {
  // Anything else, null included, counts as not known.
  return value === 'buck' || value === 'doe' ? value : '';
}

/** Writes the members that were sent into the breeder; what is missing stays. */
function readBreeder(call: AccountCall, breeder: Breeder, body: Json): Breeder {
  const { format, world } = call;
  // Only undefined means "not sent". Null counts as sent and empties a text or sets a parent to 0.
  const sent = (name: string) => body[name] !== undefined;
  // The copy is shallow, so its lists are still those of the stored breeder. They must be replaced
  // as below, never changed in place, or a refused request would leave traces.
  const next = { ...breeder };
  for (const name of [...words, ...papers]) if (sent(name)) next[name] = text(body[name]);
  if (sent('sex')) next.sex = readSex(body.sex);
  // May add a category to the barn, even when the breeder is refused afterwards.
  if (sent('category_id')) next.category_id = categoryOf(call, body.category_id, text(body.category_name));
  if (sent('father_id')) next.father_id = number(body.father_id);
  if (sent('mother_id')) next.mother_id = number(body.mother_id);
  if (sent('date_of_birth')) next.date_of_birth = format.readDay(body.date_of_birth);
  if (sent('aquired')) next.aquired = format.readDay(body.aquired);
  if (sent('genotype')) next.genotype = list(body.genotype).map(text);
  if (sent('v_w_du_genotype')) next.v_w_du_genotype = list(body.v_w_du_genotype).map(text);
  if (sent('image')) next.image = format.readPicture(body.image);
  // Pictures for which `readPicture` gives null are dropped from the list.
  if (sent('images')) next.images = list(body.images).flatMap((image) => format.readPicture(image) ?? []);
  if (sent('weight')) {
    // A single weight is wrapped into a list. The weighings read from it replace the earlier ones.
    const weights = Array.isArray(body.weight) ? body.weight : [body.weight];
    next.weighings = format.readWeighings(weights, body.weight_date, body.weight_unit);
  }
  // Needs no check for a missing member, since `readNotes` returns the old notes for anything but
  // a text.
  next.notes = readNotes(body.notes, breeder.notes, format.today, world);
  return next;
}

function problemsOf(breeder: Breeder, { barn }: AccountCall): Reply | undefined {
  if (!breeder.name.trim()) return refused({ name: 'The name field is required.' });
  // The id is compared because an updated copy would otherwise clash with its own stored record.
  // Only active breeders hold on to their ID; once one no longer counts as active, its ID can be
  // given again.
  const twin = [...barn.breeders.values()].find(
    (other) => other.id !== breeder.id && other.tattoo === breeder.tattoo && isActive(other),
  );
  // An empty ID may be shared by many breeders, so a twin matters only when there is one.
  if (breeder.tattoo && twin) return refused({ tattoo: `The ID ${breeder.tattoo} is already in use.` });
  return undefined;
}

function showOne(call: AccountCall) {
  const breeder = breederOf(call);
  return breeder && answerWith(breeder, call);
}

function create(call: AccountCall) {
  // The blank breeder supplies the defaults for everything the request leaves out.
  const breeder = readBreeder(call, newBreeder(call.world.nextId()), call.body);
  const refusal = problemsOf(breeder, call);
  if (refusal) return refusal;
  call.barn.breeders.set(breeder.id, breeder);
  return { status: true, breeder: answerWith(breeder, call) };
}

function update(call: AccountCall) {
  const breeder = breederOf(call);
  if (!breeder) return undefined;
  const next = readBreeder(call, breeder, call.body);
  const refusal = problemsOf(next, call);
  if (refusal) return refusal;
  // Replaces the stored object, so a reference taken before this call still shows the old values.
  call.barn.breeders.set(next.id, next);
  return answerWith(next, call);
}

function updateSeveral({ barn, body }: AccountCall) {
  // Unknown ids are passed over; the request is refused only if none is left.
  const chosen = ids(body.breeders).flatMap((id) => barn.breeders.get(id) ?? []);
  if (!chosen.length) return refused({ breeders: 'Select at least one breeder.' });
  for (const breeder of chosen) {
    for (const name of ['prefix', 'breed', 'cage', 'color'] as const) {
      // An empty text means "leave as it is" here, unlike in `readBreeder`, where it clears the
      // member.
      if (text(body[name])) breeder[name] = text(body[name]);
    }
    if (readSex(body.sex)) breeder.sex = readSex(body.sex);
    // A category that does not exist is ignored rather than replaced by the default.
    if (barn.categories.has(number(body.category_id))) breeder.category_id = number(body.category_id);
  }
  return { status: true };
}

/** Many new breeders at once, each with the status that it had when it was written down. */
function createMany(call: AccountCall) {
  const { barn, body, format, world } = call;
  // Collects the breeders outside the barn until every entry has passed, so one refusal means that
  // none is added.
  const created: Breeder[] = [];
  for (const entry of list(body.breeders).map(record)) {
    const breeder = readBreeder(call, newBreeder(world.nextId()), { ...entry, id: undefined });
    const refusal = problemsOf(breeder, call);
    // `problemsOf` compares with the barn alone, so IDs repeated within the request have to be
    // found here.
    const twice = created.some(({ tattoo }) => tattoo && tattoo === breeder.tattoo);
    if (refusal) return refusal;
    if (twice) return refused({ tattoo: `The ID ${breeder.tattoo} is given twice.` });
    // The status comes either as a text or as an object with a name.
    const status = isRecord(entry.status) ? text(entry.status.name) : text(entry.status);
    const day = format.readDay(entry.status_date) ?? format.today;
    // Searches the breeders already in the barn, not those of this request, and gives 0 when no
    // name was sent or none fits.
    const byName = (name: unknown, sex: string) =>
      [...barn.breeders.values()].find((other) => other.sex === sex && name && other.name === name)?.id ?? 0;
    // A parent's id that was sent stays; the name is used only while the id is 0.
    breeder.father_id ||= byName(entry.father_name, 'buck');
    breeder.mother_id ||= byName(entry.mother_name, 'doe');
    // The four statuses exclude each other in one entry. Any other text leaves the breeder without
    // a status.
    if (status === 'Archived') breeder.archived = 1;
    if (status === 'Died') Object.assign(breeder, { died: 1, died_at: day });
    if (status === 'Butchered') Object.assign(breeder, { butchered: 1, butchered_at: day });
    // Sets the date alone: no price is known, so nothing goes into the ledger.
    if (status === 'Sold') breeder.sold_at = day;
    created.push(breeder);
  }
  if (!created.length) return refused({ breeders: 'There is no breeder to add.' });
  created.forEach((breeder) => barn.breeders.set(breeder.id, breeder));
  return { status: true, breeders: created.map(({ id }) => id) };
}

function remove({ barn }: AccountCall, chosen: number[]) {
  chosen.forEach((id) => {
    barn.breeders.delete(id);
    // Deleting from a map while walking through it is allowed in JavaScript and skips no other
    // task.
    for (const task of barn.tasks.values()) {
      // The type must match too, since a task of another type may carry the same number for a
      // different subject. Tasks from breeding plans have the type "breeder" and the doe as
      // subject, so they go as well.
      if (task.type === 'breeder' && task.subject_id === id) barn.tasks.delete(task.id);
    }
  });
  return { status: true };
}

/** Changes one breeder's status; a handler that gives a text refuses with it. */
const change = (apply: (breeder: Breeder, call: AccountCall) => string | void) => (call: AccountCall) => {
  const breeder = breederOf(call);
  if (!breeder) return undefined;
  // The handler has to refuse before it writes, because nothing is rolled back.
  const refusal = apply(breeder, call);
  // Handlers that return nothing give undefined, which counts as success.
  return refusal ? new Reply(422, { status: false, error: refusal }) : { status: true };
};

const changeSeveral = (apply: (breeder: Breeder, call: AccountCall) => void) => (call: AccountCall) => {
  ids(call.body.breeders).forEach((id) => {
    const breeder = call.barn.breeders.get(id);
    // Ids without a breeder are skipped, and the answer is the same.
    if (breeder) apply(breeder, call);
  });
  return { status: true };
};

function sell(breeder: Breeder, { barn, body, format, world }: AccountCall): string | void {
  // Taking back comes before the checks, which would otherwise refuse it because the breeder is
  // sold.
  if (!flag(body.sold)) return takeBack(breeder, barn);
  // Without this a second request would put the price into the ledger again.
  if (breeder.sold_at) return `${breeder.name} has already been sold.`;
  if (breeder.died || breeder.butchered) return `${breeder.name} is no longer alive.`;
  // The price stays a text on the breeder, while the ledger gets a number: "12,50" is kept as
  // written and booked as 12.5. An empty or zero price is not booked.
  sellFor(text(body.value), format.readDay(body.date) ?? format.today, breeder, barn, world);
}

function butcher(breeder: Breeder, { body, format }: AccountCall) {
  if (!flag(body.butchered)) {
    // Resets what butchering set; the weighing added at that time stays in the list.
    Object.assign(breeder, { butchered: 0, butchered_at: null, butcher_weight: 0, butcher_value: '' });
    return;
  }
  // The weights and the value lie inside `breeder`, the switch and the date beside it.
  const sent = record(body.breeder);
  const at = format.readDay(body.date) ?? format.today;
  const before = format.ounces(sent.weight, sent.weight_unit);
  // The live weight goes to the front of a new list.
  if (before) breeder.weighings = [{ ounces: before, at: millisOf(at) }, ...breeder.weighings];
  breeder.butchered = 1;
  breeder.butchered_at = at;
  // One unit applies to both weights.
  breeder.butcher_weight = format.ounces(sent.butcher_weight, sent.weight_unit);
  breeder.butcher_value = text(sent.butcher_value);
}

export const breederRoutes: Routes = {
  'GET admin/breeders': listBreeders,
  'GET admin/breeders/getList': pickList,
  'GET admin/breeders/:id': showOne,
  'GET admin/fetchBreeder/:id': showOne,
  'GET admin/breeders/:id/events': subjectTasks('breeder'),
  'GET admin/breeders/:id/getLitters': (call) => {
    const id = number(call.params.id);
    // Butchered litters stay with their parents until they are archived.
    const query = new URLSearchParams([...call.query, ['all', '1']]);
    // The switch added above lets all litters through, so parent and archive state are sorted out
    // here. Without `archived` in the request the flag is 0, which shows the litters still in use.
    const rows = listLitters({ ...call, query }).filter(
      ({ father_id, mother_id, archived }) =>
        [father_id, mother_id].includes(id) && archived === flag(call.query.get('archived')),
    );
    return { data: rows.map((litter) => showLitter(litter, call.barn, call.format)) };
  },
  'POST admin/breeders': create,
  'PUT admin/breeders/:id': update,
  'POST admin/breeders/multiple': updateSeveral,
  'POST admin/breeders/bulk': createMany,
  'DELETE admin/breeders/:id': (call) =>
    breederOf(call) ? remove(call, [number(call.params.id)]) : undefined,
  'DELETE admin/breeders/multiple': (call) => remove(call, ids(call.body.breeders)),

  'POST admin/breeders/:id/cull': change((breeder, { body }) => void (breeder.culled = flag(body.culled))),
  'POST admin/breeders/:id/archive': change(
    (breeder, { body }) => void (breeder.archived = flag(body.archived)),
  ),
  'POST admin/breeders/:id/died': change((breeder, { body, format }) => {
    breeder.died = flag(body.died);
    // The day is always today's; taking the death back clears both day and reason.
    breeder.died_at = breeder.died ? format.today : null;
    if (!breeder.died) breeder.death_reason = '';
  }),
  'POST admin/breeders/:id/deathReasonValue': change(
    (breeder, { body }) => void (breeder.death_reason = text(body.value)),
  ),
  'POST admin/breeders/:id/sold': change(sell),
  'POST admin/breeders/:id/butch': change(butcher),
  'POST admin/breeders/:id/butcherValue': change(
    (breeder, { body }) => void (breeder.butcher_value = text(body.value)),
  ),

  'POST admin/breeders/multiple/cull': changeSeveral((breeder) => void (breeder.culled = 1)),
  'POST admin/breeders/multiple/archive': changeSeveral((breeder) => void (breeder.archived = 1)),

  'GET admin/breeders/categories': ({ barn }) => ({
    categories: [...barn.categories.values()].map((category) => ({
      ...category,
      count: [...barn.breeders.values()].filter((breeder) => breeder.category_id === category.id).length,
    })),
  }),
  'POST admin/breeders/categories': ({ barn, world, body }) => {
    // Trimming serves the check only; the name is stored as it was sent.
    if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
    const category = { id: world.nextId(), name: text(body.name), description: text(body.description) };
    barn.categories.set(category.id, category);
    return category;
  },
  'PUT admin/breeders/categories/:id': ({ barn, params, body }) => {
    const category = barn.categories.get(number(params.id));
    if (!category) return undefined;
    if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
    // Changes the stored category in place and answers with it.
    return Object.assign(category, { name: text(body.name), description: text(body.description) });
  },
  'DELETE admin/breeders/categories/:id': ({ barn, params }) => ({
    status: barn.categories.delete(number(params.id)),
  }),

  'GET admin/users/getDeathReasonsList': ({ barn }) => ({ reasons: barn.deathReasons }),
  'POST admin/users/saveDeathReasonsList': ({ barn, body }) => {
    const reason = text(body.name).trim();
    if (!reason) return refused({ name: 'The name field is required.' });
    // A reason already listed, in exactly this spelling, is not added again, yet the request
    // succeeds.
    if (!barn.deathReasons.includes(reason)) barn.deathReasons.push(reason);
    return { status: true };
  },

  'GET admin/export': ({ barn, format }) => {
    // Quotes every cell and doubles the quotes inside, so commas and line breaks stay within a
    // cell: Big "Red" becomes "Big ""Red""". Null gives an empty cell.
    const cell = (value: unknown) => `"${text(value).replaceAll('"', '""')}"`;
    // Sets the order for both the heading and the rows, which keeps the columns aligned.
    const names = [...words, 'sex', 'date_of_birth', ...papers] as const;
    const rows = [...barn.breeders.values()].map((breeder) =>
      names.map((name) => cell(name === 'date_of_birth' ? format.day(breeder[name]) : breeder[name])).join(),
    );
    return new Reply(200, [names.join(), ...rows].join('\n'), { 'content-type': 'text/csv; charset=UTF-8' });
  },
};
