/*
 * Records births and keeps litters, with the weighing, selling and removal of their kits. New and
 * edited litters pass the same check before they enter the barn, while bulk edits and archiving
 * change the stored ones. Weighings from every route here end in one function that keeps each
 * kit's list. Routes below a litter's path look the litter up first and answer undefined if it is
 * missing.
 */
import { showKit } from '../answers/kit';
import { showLitter } from '../answers/litter';
import { refused, type Reply } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Kit, Litter } from '../records/Barn';
import { type Day, millisOf, readDay } from '../records/days';
import { isAlive, kitsAtHand, kitsOf } from '../records/fates';
import { latest } from '../records/Format';
import { kitNumber, newKit } from '../records/newRecords';
import { pageOf } from '../records/pages';
import { readNotes } from '../records/readNotes';
import { sellFor } from '../records/sales';
import { startChain, tasksOf } from '../records/schedule';
import { flag, ids, list, number, record, text } from '../records/values';
import { listLitters } from './litterList';
import { subjectTasks } from './taskList';
import { offer } from './transfers';

const litterOf = ({ barn, params }: AccountCall) => barn.litters.get(number(params.id));
const show = (litter: Litter, { barn, format }: AccountCall) => showLitter(litter, barn, format);
export const showKits = (kits: Kit[], { barn, format }: AccountCall) =>
  kits.map((kit) => showKit(kit, barn, format));

/**
 * Takes plain digits only: "3" gives 3, while "-2", "2.5" and an empty value give 0. The count of
 * kits in a birth is therefore never negative or broken.
 */
const whole = (value: unknown) => (/^\d+$/.test(text(value).trim()) ? number(value) : 0);

function problemsOf(litter: Litter, { barn }: AccountCall): Reply | undefined {
  if (!litter.given_id.trim()) return refused({ given_id: 'The litter id field is required.' });
  // An archived litter frees its ID for a new one. The litter itself is left out, so an update
  // that keeps the ID passes.
  const twin = [...barn.litters.values()].find(
    (other) => other.id !== litter.id && other.given_id === litter.given_id && !other.archived,
  );
  // Undefined means that nothing is wrong.
  return twin && refused({ given_id: `The litter id ${litter.given_id} is already in use.` });
}

/** A birth: of a breeding plan, whose parents the litter then has, or of parents chosen by hand. */
function create(call: AccountCall) {
  const { account, barn, body, format, world } = call;
  const plan = barn.plans.get(number(body.breedplan));
  if (body.breedplan && !plan) return refused({ breedplan: 'This breeding no longer exists.' });
  if (plan?.birthed) return refused({ breedplan: 'The litter of this breeding has already been recorded.' });
  // A plan's doe takes precedence over a mother_id in the body. Breed and cage fall back on her
  // when they are left empty.
  const doe = barn.breeders.get(plan?.doe_id ?? number(body.mother_id));
  const [live, dead] = [whole(body.kits_amount), whole(body.dead_kits_amount)];
  // Only an object so far: the checks below can still refuse it before anything is stored.
  const litter: Litter = {
    id: world.nextId(),
    given_id: text(body.given_id),
    prefix: text(body.prefix) || account.user.default_prefix,
    breed: text(body.breed) || doe?.breed || '',
    cage: text(body.cage) || doe?.cage || '',
    bred: plan ? plan.date : format.readDay(body.bred),
    born: format.readDay(body.born) ?? format.today,
    father_id: plan?.buck_id ?? number(body.father_id),
    mother_id: doe?.id ?? 0,
    archived: 0,
    archived_at: null,
    notes: readNotes(body.notes, [], format.today, world),
    plan_id: plan?.id ?? 0,
  };
  const refusal = problemsOf(litter, call);
  if (refusal) return refusal;
  // Live and dead kits count together: 20 and 5 pass, 20 and 6 do not.
  if (live + dead > 25) return refused({ kits_amount: 'A litter cannot have that many kits.' });

  barn.litters.set(litter.id, litter);
  // Live kits are numbered first and the dead follow: with 3 live and 2 dead, kits 4 and 5 are the
  // dead ones. Inside this loop number is the counter and hides the imported function of that
  // name.
  for (let number = 1; number <= live + dead; number += 1) {
    const kit = newKit(world.nextId(), litter.id);
    const { prefix, breed, cage } = litter;
    Object.assign(kit, { given_id: kitNumber(litter, number), prefix, breed, cage });
    if (number > live) Object.assign(kit, { died: 1, died_at: litter.born, death_reason: 'Born dead' });
    barn.kits.set(kit.id, kit);
  }
  if (plan) {
    // This mark is what makes a second birth from the same plan be refused above. The plan's tasks
    // are closed along with it.
    plan.birthed = 1;
    tasksOf(plan, barn).forEach((task) => void (task.closed = 1));
  }
  // An id that matches no chain simply starts none.
  const chain = account.chains.find(({ id }) => id === number(body.breed_chain_id));
  if (chain)
    startChain(chain, litter.born ?? format.today, { type: 'litter', subject_id: litter.id }, barn, world);
  return { status: true, ...show(litter, call) };
}

function update(call: AccountCall) {
  const { barn, body, format, world } = call;
  const old = litterOf(call);
  if (!old) return undefined;
  const sent = (name: string) => body[name] !== undefined;
  // Changes are made on a copy, so a refused update leaves the stored litter alone. The kits are
  // not touched: a new breed or cage here does not reach them.
  const next = { ...old, notes: readNotes(body.notes, old.notes, format.today, world) };
  for (const name of ['given_id', 'prefix', 'breed', 'cage'] as const)
    if (sent(name)) next[name] = text(body[name]);
  for (const name of ['father_id', 'mother_id'] as const) if (sent(name)) next[name] = number(body[name]);
  for (const name of ['bred', 'born'] as const) if (sent(name)) next[name] = format.readDay(body[name]);
  const refusal = problemsOf(next, call);
  if (refusal) return refusal;
  barn.litters.set(next.id, next);
  return show(next, call);
}

function updateSeveral({ barn, body, format, world }: AccountCall) {
  const chosen = ids(body.litters).flatMap((id) => barn.litters.get(id) ?? []);
  if (!chosen.length) return refused({ litters: 'Select at least one litter.' });
  for (const litter of chosen) {
    for (const name of ['prefix', 'breed', 'cage'] as const) if (body[name]) litter[name] = text(body[name]);
    // A date that is missing or cannot be read keeps the old one, whereas update stores whatever
    // the reading gives.
    for (const name of ['bred', 'born'] as const) litter[name] = format.readDay(body[name]) ?? litter[name];
    litter.notes = readNotes(body.notes, litter.notes, format.today, world);
  }
  return { status: true };
}

function remove({ barn }: AccountCall, chosen: number[]) {
  for (const id of chosen) {
    barn.litters.delete(id);
    // Kits go with the litter they are in now. One fostered out to another litter survives, and
    // its original_litter_id then leads nowhere, so lookups of the birth litter must allow for
    // undefined. Deleting from a Map while walking it is well defined.
    for (const kit of barn.kits.values()) if (kit.litter_id === id) barn.kits.delete(kit.id);
    for (const task of barn.tasks.values()) {
      // The type has to match too, since subject_id alone does not say what kind of record a task
      // is about.
      if (task.type === 'litter' && task.subject_id === id) barn.tasks.delete(task.id);
    }
  }
  return { status: true };
}

/**
 * Unlike its namesake for kits, this one ignores what the handler returns, so a handler cannot
 * refuse.
 */
const change = (apply: (litter: Litter, call: AccountCall) => void) => (call: AccountCall) => {
  const litter = litterOf(call);
  if (!litter) return undefined;
  apply(litter, call);
  return { status: true };
};

/** When a weighing that comes with its day alone was made: today's just now, so it is later than those before it. */
export const weighedAt = (day: Day, { format, world }: AccountCall) =>
  day === format.today ? world.now().getTime() : millisOf(day);

/** The newest comes first, as in the lists that the forms send. */
export function weigh(kit: Kit, ounces: number, at: number) {
  if (!ounces) return;
  // A weighing at the same moment is replaced. Weighing twice for one past day therefore leaves
  // one entry, while two weighings today have different times and both stay.
  kit.weighings = [{ ounces, at }, ...kit.weighings.filter((weighing) => weighing.at !== at)];
}

/** Kits come back whole; only those whose weight has changed were weighed. */
export function weighKits(call: AccountCall) {
  const { barn, body, format } = call;
  for (const sent of list(body.kits).map(record)) {
    const kit = barn.kits.get(number(sent.id));
    if (!kit) continue;
    // Compared in the account's own unit, which is how the form sends the weight back; comparing
    // with the stored ounces would take unchanged kits for weighed ones in other units.
    const before = format.weight(latest(kit.weighings)?.ounces ?? 0);
    if (number(sent.current_weight) === before) continue;
    // A kit's own time comes first, then the day sent for all, then today. A time of 0 counts as
    // none.
    const at = number(sent.current_weight_date) || weighedAt(format.readDay(body.date) ?? format.today, call);
    weigh(kit, format.ounces(sent.current_weight), at);
  }
  return { status: true };
}

/** One weight for all kits, shared evenly. Its date is always month first. */
export function weighTogether(kits: Kit[], call: AccountCall) {
  const { body, format } = call;
  const total = format.ounces(body.weight);
  const alive = kits.filter(isAlive);
  // Also keeps the division below from running with no kits.
  if (!total || !alive.length) return { status: false, message: 'Enter the weight of the kits.' };
  const day = readDay(body.date, 'MM/DD/YYYY') ?? format.today;
  const at = weighedAt(day, call);
  // For example, 48 ounces over 6 living kits record 8 ounces for each. Kits that are gone neither
  // count nor get a weighing.
  alive.forEach((kit) => weigh(kit, total / alive.length, at));
  return { status: true };
}

/** Sells the kits that have a price and are still here. */
export function sellKits(call: AccountCall) {
  const { barn, body, format, world } = call;
  const priced = list(body.kits)
    .map(record)
    .filter((sent) => text(sent.sale_value));
  if (!priced.length) return refused({ kits: 'Enter the price of at least one kit.' });
  for (const sent of priced) {
    const kit = barn.kits.get(number(sent.id));
    // Kits that are gone are passed over, and the answer is still a success.
    if (!kit || !isAlive(kit)) continue;
    sellFor(text(sent.sale_value), format.readDay(body.date) ?? format.today, kit, barn, world);
    // The kit is sold first and then offered to the receiver, one offer for each kit.
    if (body.transfer_to) offer(call, text(body.transfer_to), { kit });
  }
  return { status: true };
}

/**
 * Finds the litter and its present kits anew for each request. The weigh and sell routes use it
 * only to make sure the litter exists: they take their kits from the ids in the body.
 */
const withKits =
  (answer: (kits: Kit[], call: AccountCall, litter: Litter) => unknown) => (call: AccountCall) => {
    const litter = litterOf(call);
    return litter && answer(kitsOf(litter, call.barn), call, litter);
  };

export const litterRoutes: Routes = {
  'GET admin/litters': (call) => {
    const page = pageOf(listLitters(call), call.query, 12);
    // Litters are rendered after the page is cut, so the rest of the list costs no rendering.
    return { litters: { ...page, data: page.data.map((litter) => show(litter, call)) } };
  },
  'GET admin/litters/getList': (call) => {
    const all = flag(call.query.get('all'));
    return [...call.barn.litters.values()]
      .filter((litter) => all || !litter.archived)
      .map((litter) => show(litter, call));
  },
  'GET admin/litters/:id': (call) => {
    const litter = litterOf(call);
    return litter && show(litter, call);
  },
  'GET admin/litters/:id/getKits': withKits((kits, call) => showKits(kits, call)),
  'GET admin/litters/:id/getFosteredKits': withKits((_, call, { id }) =>
    showKits(
      [...call.barn.kits.values()].filter((kit) => kit.original_litter_id === id && kit.litter_id !== id),
      call,
    ),
  ),
  'GET admin/litters/:id/getDied': withKits((kits, call) =>
    showKits(
      kits.filter((kit) => kit.died),
      call,
    ),
  ),
  'GET admin/litters/:id/weigh': withKits((kits, call) => showKits(kitsAtHand(kits), call)),
  'GET admin/litters/:id/events': subjectTasks('litter'),

  'POST admin/litters': create,
  'PUT admin/litters/:id': update,
  'POST admin/litters/multiple': updateSeveral,
  'DELETE admin/litters/multiple': (call) => remove(call, ids(call.body.litters)),
  'DELETE admin/litters/:id': (call) => (litterOf(call) ? remove(call, [number(call.params.id)]) : undefined),

  'POST admin/litters/:id/archive': change((litter, { body, format }) => {
    litter.archived = flag(body.archived);
    // Taking a litter out of the archive clears the date as well.
    litter.archived_at = litter.archived ? format.today : null;
  }),
  'POST admin/litters/:id/butcherValue': withKits((kits, { body }) => {
    const butchered = kits.filter((kit) => kit.butchered);
    // The value is split evenly: 30 over 4 butchered kits stores "7.5" on each. With none
    // butchered the loop does not run, so nothing is divided by 0.
    butchered.forEach((kit) => void (kit.butcher_value = String(number(body.value) / butchered.length)));
    return { status: true };
  }),
  'POST admin/litters/:id/weigh': withKits((_, call) => weighKits(call)),
  'POST admin/litters/:id/weigh/bulk': withKits((kits, call) => weighTogether(kits, call)),
  'POST admin/litters/:id/sell': withKits((_, call) => sellKits(call)),
};
