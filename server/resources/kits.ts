/*
 * Lists, edits and promotes kits and records what becomes of them. Creating and editing share one
 * path that checks a copy before it enters the barn, whereas the status, butchering and fostering
 * handlers change the stored kit directly. A kit keeps both its present litter and the one it was
 * born in; parentage comes from the latter. Handlers for a single kit answer undefined when its id
 * is not in the barn.
 */
import { showBreeder } from '../answers/breeder';
import { showKit } from '../answers/kit';
import { refused, Reply } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Kit } from '../records/Barn';
import { isActive, isAlive } from '../records/fates';
import { newBreeder, newKit } from '../records/newRecords';
import { contains, finds, pageOf, sorted } from '../records/pages';
import { sellFor, takeBack } from '../records/sales';
import { flag, ids, list, number, record, text } from '../records/values';
import { weigh, weighedAt } from './litters';

const kitOf = ({ barn, params }: AccountCall) => barn.kits.get(number(params.id));
const show = (kit: Kit, { barn, format }: AccountCall) => showKit(kit, barn, format);

/** Without a status only the kits still in their litter are listed, with several those that have one of them. */
function hasStatus(kit: Kit, query: URLSearchParams): boolean {
  if (flag(query.get('all'))) return true;
  const asked = (['culled', 'sold', 'died', 'archived', 'butchered'] as const).filter((name) =>
    flag(query.get(name)),
  );
  if (!asked.length) return isAlive(kit);
  // A sale is recognised by its date, the other states by a member of the same name. One match is
  // enough.
  return asked.some((name) => (name === 'sold' ? kit.sold_at : kit[name]));
}

function listKits(call: AccountCall) {
  const { barn, query } = call;
  const filter = (name: string) => query.get(`filters[${name}]`) ?? '';
  const sex = query.get('sex');
  const rows = [...barn.kits.values()].filter((kit) => {
    const litter = barn.litters.get(kit.litter_id);
    // A fostered kit is found under its present litter's ID, but under the buck and doe of the
    // litter it was born in.
    const birthplace = barn.litters.get(kit.original_litter_id);
    return (
      hasStatus(kit, query) &&
      (!sex || kit.sex === sex) &&
      contains(litter?.given_id, filter('litter_id')) &&
      (!filter('buck') || String(birthplace?.father_id) === filter('buck')) &&
      (!filter('doe') || String(birthplace?.mother_id) === filter('doe')) &&
      finds(query.get('searchQuery'), kit.given_id, kit.name, kit.color, kit.cage, kit.breed)
    );
  });
  // A kit does not carry its birth date, so each is wrapped with the values to sort by and
  // unwrapped again once the page is cut.
  const dated = rows.map((kit) => ({
    kit,
    given_id: kit.given_id,
    born: barn.litters.get(kit.litter_id)?.born,
  }));
  const page = pageOf(sorted(dated, query.get('order') ?? 'given_id|asc'), query);
  return { kits: { ...page, data: page.data.map(({ kit }) => show(kit, call)) } };
}

const words = ['given_id', 'name', 'prefix', 'breed', 'color', 'cage', 'notes'] as const;

/**
 * Serves new and existing kits alike. Only members present in the body are changed, and all
 * changes go to a copy, so a refusal leaves the stored kit as it was.
 */
function save(call: AccountCall, old: Kit) {
  const { barn, body, format } = call;
  const sent = (name: string) => body[name] !== undefined;
  const kit = { ...old };
  for (const name of words) if (sent(name)) kit[name] = text(body[name]);
  // Any value other than buck or doe clears the sex.
  if (sent('sex')) kit.sex = body.sex === 'buck' || body.sex === 'doe' ? body.sex : '';
  if (sent('image')) kit.image = format.readPicture(body.image);
  // Pictures that come back as null or undefined are dropped from the list.
  if (sent('images')) kit.images = list(body.images).flatMap((image) => format.readPicture(image) ?? []);
  if (sent('weight')) kit.weighings = format.readWeighings(body.weight, body.weight_date, undefined);

  if (!kit.given_id.trim()) return refused({ given_id: 'The ID field is required.' });
  // IDs need to be unique within one litter only: kit 3 may exist in two litters, but not twice in
  // the same one. The kit's own id is left out, or saving it unchanged would be refused.
  const twin = [...barn.kits.values()].find(
    (other) => other.id !== kit.id && other.litter_id === kit.litter_id && other.given_id === kit.given_id,
  );
  if (twin) return refused({ given_id: `The ID ${kit.given_id} is already in use in this litter.` });
  barn.kits.set(kit.id, kit);
  return { status: true, ...show(kit, call) };
}

function create(call: AccountCall) {
  const litterId = number(call.body.litter_id);
  if (!call.barn.litters.has(litterId)) return refused({ litter_id: 'This litter no longer exists.' });
  // The new kit is not in the barn until save has accepted it.
  return save(call, newKit(call.world.nextId(), litterId));
}

function updateSeveral({ barn, body }: AccountCall) {
  // Ids without a kit are passed over; the request is refused only if none is left.
  const chosen = ids(body.kits).flatMap((id) => barn.kits.get(id) ?? []);
  if (!chosen.length) return refused({ kits: 'Select at least one kit.' });
  for (const kit of chosen) {
    for (const name of ['prefix', 'name', 'color', 'breed', 'cage'] as const) {
      // An empty text means no change here, so this route cannot clear a member, whereas save can.
      if (text(body[name])) kit[name] = text(body[name]);
    }
    if (body.sex === 'buck' || body.sex === 'doe') kit.sex = body.sex;
  }
  return { status: true };
}

/** Changes one kit's status; a handler that gives a text refuses with it. */
const change = (apply: (kit: Kit, call: AccountCall) => string | void) => (call: AccountCall) => {
  const kit = kitOf(call);
  if (!kit) return undefined;
  // Nothing is rolled back, so a handler has to refuse before it changes the kit.
  const refusal = apply(kit, call);
  // Any truthy result counts as a refusal. That is why the one-line handlers below use void: the
  // object or text that their expression yields would otherwise be sent as an error.
  return refusal ? new Reply(422, { status: false, message: refusal }) : { status: true };
};

function butcher(call: AccountCall) {
  const { barn, body, format } = call;
  const day = format.readDay(body.date) ?? format.today;
  for (const sent of list(body.kits).map(record)) {
    const kit = barn.kits.get(number(sent.id));
    // Kits that are gone are skipped without an error, so sending the same list again does not
    // overwrite the first values.
    if (!kit || !isAlive(kit)) continue;
    if (sent.color) kit.color = text(sent.color);
    // This is the weight before butchering and joins the weighings; butcher_weight is kept apart
    // from them. A weight of 0 adds no weighing.
    weigh(kit, format.ounces(sent.current_weight), weighedAt(day, call));
    kit.butchered = 1;
    kit.butchered_at = day;
    kit.butcher_weight = format.ounces(sent.butcher_weight);
    kit.butcher_value = text(sent.butcher_value);
  }
  return { status: true };
}

/** Of the kits that were sent, or else of the whole litter. */
function undoButchering({ barn, body, params }: AccountCall) {
  const chosen = ids(body.kits);
  for (const kit of barn.kits.values()) {
    // With ids in the body, the litter in the path plays no part.
    if (chosen.length ? !chosen.includes(kit.id) : kit.litter_id !== number(params.id)) continue;
    // The colour and the weighing that were recorded with the butchering stay.
    Object.assign(kit, { butchered: 0, butchered_at: null, butcher_weight: 0, butcher_value: '' });
  }
  return { status: true };
}

function promote(call: AccountCall) {
  const { barn, format, world } = call;
  const kit = kitOf(call);
  if (!kit) return undefined;
  // breeder_id is set at the end of this function, so a second request cannot make a second
  // breeder.
  if (kit.breeder_id) return new Reply(422, { message: 'This kit is a breeder already.' });
  const litter = barn.litters.get(kit.original_litter_id);
  // Only active breeders block a tattoo. If the kit's ID is among theirs, the new breeder starts
  // with an empty one.
  const taken = [...barn.breeders.values()].filter(isActive).map(({ tattoo }) => tattoo);
  const { prefix, breed, color, cage, sex, weighings, image, images } = kit;
  const breeder = newBreeder(world.nextId());
  // Kit and breeder now share the same weighings array. That works because weigh puts a new array
  // in its place and does not alter the old one, so weighing the kit later leaves the breeder as
  // it is.
  Object.assign(breeder, { prefix, breed, color, cage, sex, weighings, image, images });
  Object.assign(breeder, {
    name: kit.name || kit.given_id,
    tattoo: taken.includes(kit.given_id) ? '' : kit.given_id,
    father_id: litter?.father_id ?? 0,
    mother_id: litter?.mother_id ?? 0,
    date_of_birth: litter?.born ?? null,
  });
  barn.breeders.set(breeder.id, breeder);
  kit.breeder_id = breeder.id;
  return { status: true, breeder: showBreeder(breeder, barn, format) };
}

const die = change((kit, { format }) => {
  kit.died = 1;
  kit.died_at = format.today;
  // A reason given earlier is kept; reviving the kit clears it.
  kit.death_reason ||= 'Unknown';
});

export const kitRoutes: Routes = {
  'GET admin/kits': listKits,
  'GET admin/kits/:id': (call) => {
    const kit = kitOf(call);
    return kit && show(kit, call);
  },
  'POST admin/kits': create,
  'PUT admin/kits/:id': (call) => {
    const kit = kitOf(call);
    return kit && save(call, kit);
  },
  'DELETE admin/kits/:id': (call) =>
    call.barn.kits.delete(number(call.params.id)) ? { status: true } : undefined,
  'POST admin/kits/multiple': updateSeveral,
  'DELETE admin/kits/multiple': ({ barn, body }) => {
    ids(body.kits).forEach((id) => barn.kits.delete(id));
    return { status: true };
  },

  'GET admin/kits/:id/died': die,
  'POST admin/kits/:id/revived': change(
    (kit) => void Object.assign(kit, { died: 0, died_at: null, death_reason: '' }),
  ),
  'POST admin/kits/:id/deathReasonValue': change(
    (kit, { body }) => void (kit.death_reason = text(body.value)),
  ),
  'POST admin/kits/:id/archive': change((kit, { body }) => void (kit.archived = flag(body.archived))),
  'POST admin/kits/:id/cull': change((kit, { body }) => void (kit.culled = flag(body.culled))),
  'POST admin/kits/:id/sold': change((kit, { barn, body, format, world }) => {
    // Taking back comes before the check below, so a kit need not be in the litter for its sale to
    // be undone.
    if (!flag(body.sold)) return takeBack(kit, barn);
    if (!isAlive(kit)) return 'This kit is no longer in the litter.';
    sellFor(text(body.value), format.today, kit, barn, world);
  }),
  'POST admin/kits/butch': butcher,
  'POST admin/kits/butch/undo/:id': undoButchering,
  'GET admin/kits/:id/makeBreeder': promote,
  'POST admin/foster-update': ({ barn, body }) => {
    const kit = barn.kits.get(number(body.kit_id));
    if (!kit || !barn.litters.has(number(body.litter_id))) return undefined;
    // Only the present litter changes. original_litter_id stays, so the parents are still found
    // after fostering.
    kit.litter_id = number(body.litter_id);
    return { status: true };
  },
};
