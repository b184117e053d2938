/*
 * Answers requests about the cages kits live in and about printed cage cards. A cage has no record
 * of its own: it is the label its kits carry plus an id in barn.cageIds, so a listing must hand
 * out the id before a route can find the cage by it. Those routes go through withKits, which turns
 * the id back into a label and gathers the kits. Card templates live in barn.templates; printing
 * joins one template with the chosen records, turns each into text lines and passes the pages to
 * pdf.
 */
import { briefBreeder } from '../answers/briefBreeder';
import { showBreeder } from '../answers/breeder';
import { showLitter } from '../answers/litter';
import { pdf } from '../answers/pdf';
import { refused } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { CageCardTemplate, Kit, Litter } from '../records/Barn';
import { daysBetween } from '../records/days';
import { isActive, isAlive, kitsAtHand, kitsOf } from '../records/fates';
import { latest } from '../records/Format';
import { finds, pageOf, sorted } from '../records/pages';
import { ids, list, number, record, text } from '../records/values';
import { sellKits, showKits, weighKits, weighTogether } from './litters';

/** A cage is a label on its kits; it gets an id when it is first listed. */
function cagesOf({ barn, world }: AccountCall) {
  // A cage leaves the list once no living kit carries its label, but its id stays in cageIds and
  // is used again if the label returns.
  const cages = new Map<string, Kit[]>();
  for (const kit of barn.kits.values()) {
    if (!kit.cage || !isAlive(kit)) continue;
    cages.set(kit.cage, [...(cages.get(kit.cage) ?? []), kit]);
  }
  return [...cages].map(([name, kits]) => {
    const id = barn.cageIds.get(name) ?? world.nextId();
    barn.cageIds.set(name, id);
    return { id, name, kits };
  });
}

function showCage({ id, name, kits }: ReturnType<typeof cagesOf>[number], { barn, format }: AccountCall) {
  const weight = kits.reduce((sum, kit) => sum + (latest(kit.weighings)?.ounces ?? 0), 0);
  // Kits whose litter is unknown or has no birth date count neither in the sum nor in the divisor.
  // Two kits aged 30 days and one aged 45 give 105 / 3, shown as "35 days"; without ages the
  // divisor is 1, which avoids 0 / 0.
  const ages = kits.flatMap((kit) => barn.litters.get(kit.original_litter_id)?.born ?? []);
  const days = ages.reduce((sum, born) => sum + daysBetween(born, format.today), 0) / (ages.length || 1);
  return {
    id,
    name,
    all_kits_count: kits.length,
    combined_weight: weight ? format.weight(weight) : '',
    average_age: ages.length ? `${Math.round(days)} days` : '',
  };
}

const nameOf = ({ barn, params }: AccountCall) =>
  [...barn.cageIds].find(([, id]) => id === number(params.id))?.[0];

/**
 * Gives a route the kits of the cage in its path, or answers undefined when the id was not handed
 * out. The filter looks at the label alone, so kits that are no longer alive are included, and a
 * route that wants living ones has to narrow the list.
 */
const withKits = (answer: (kits: Kit[], call: AccountCall) => unknown) => (call: AccountCall) => {
  const name = nameOf(call);
  return name === undefined
    ? undefined
    : answer(
        [...call.barn.kits.values()].filter(({ cage }) => cage === name),
        call,
      );
};

/**
 * Serves both renaming and emptying: an empty label takes kits out of the listing, because cagesOf
 * skips them. Giving cages A1 and A2 the label B1 merges them. The entries in cageIds stay as they
 * are, and the status is false when none of the chosen ids is known.
 */
function labelSeveral({ barn, body }: AccountCall, label: string) {
  const chosen = ids(body.cages);
  const names = [...barn.cageIds].flatMap(([name, id]) => (chosen.includes(id) ? name : []));
  for (const kit of barn.kits.values()) if (names.includes(kit.cage)) kit.cage = label;
  return { status: names.length > 0 };
}

const breederFields = [
  'name',
  'prefix',
  'tattoo',
  'cage',
  'breed',
  'color',
  'sex',
  'weight_slug',
  'father_id',
  'mother_id',
  'date_of_birth',
  'aquired',
  'registration_number',
  'champion_number',
  'legs',
  'notes',
  'custom',
];
const litterFields = [
  'given_id',
  'prefix',
  'breed',
  'cage',
  'father_id',
  'mother_id',
  'bred',
  'born',
  'kits_amount',
  'notes',
  'custom',
];
const kitFields = ['given_id', 'name', 'sex', 'color', 'weight_slug', 'notes', 'blank', 'custom'];

/**
 * Creating and updating both end here. The stored template is replaced whole, so a field absent
 * from the body is gone afterwards; the id is spread last so that one in the body cannot override
 * it.
 */
function saveTemplate({ barn, body }: AccountCall, id: number) {
  const { timezone: _, ...template } = body;
  if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
  barn.templates.set(id, { ...template, id });
  return { status: true, ...template, id };
}

/** One card a page: what the template's places hold of the record. */
function print(call: AccountCall) {
  const { barn, params, format } = call;
  const template = barn.templates.get(number(params.template));
  if (!template) return undefined;
  const pages = (params.ids ?? '')
    .split(',')
    .map((id) => {
      // The id is tried in both maps, and the template's type decides which record counts. An id
      // without such a record yields undefined and is filtered out below.
      const breeder = barn.breeders.get(number(id));
      const litter = barn.litters.get(number(id));
      if (template.type !== 'litter')
        return breeder && cardOf(template, showBreeder(breeder, barn, format), [], call);
      const kits = litter ? showKits(kitsOf(litter, barn), call) : [];
      return litter && cardOf(template, showLitter(litter, barn, format), kits, call);
    })
    .filter((page) => page !== undefined);
  return pages.length ? pdf(pages) : undefined;
}

/** The card line by line: its places in their order, and a line for each kit of its table. */
function cardOf(template: CageCardTemplate, row: object, kits: object[], { barn }: AccountCall): string[] {
  const fields = record(template.fields);
  // Collects the field keys whose places match. JavaScript lists integer-like property names in
  // ascending order, so { "2": "breed", "1": "name" } gives name before breed, whatever order they
  // were saved in.
  const keysIn = (places: RegExp) =>
    Object.entries(fields).flatMap(([place, key]) => (places.test(place) ? text(key) : []));
  const valueOf = (from: object, key: string) => {
    // A custom key carries its own text after the first colon. Rejoining keeps later colons:
    // "custom:Diet: hay" prints "Diet: hay".
    if (key.startsWith('custom')) return key.split(':').slice(1).join(':');
    const values = record(from);
    if (key === 'notes' && values.new_notes) {
      return list(values.new_notes)
        .map((note) => text(record(note).value))
        .join(', ');
    }
    const isParent = key === 'father_id' || key === 'mother_id';
    return text(isParent ? barn.breeders.get(number(values[key]))?.name : values[key]);
  };
  // An empty value drops its whole line here, while the kit table below keeps an empty cell so
  // that the columns after it stay in order.
  const lines = keysIn(/^\d+$/).flatMap((key) => {
    const value = valueOf(row, key);
    return value ? (key.startsWith('custom') ? value : `${labelOf(key)}: ${value}`) : [];
  });
  const table = fields.table === 'yes' ? kits : [];
  const columns = keysIn(/^litter_table/);
  return [
    text(template.name),
    ...lines,
    ...table.map((kit) => columns.map((key) => valueOf(kit, key)).join('   ')),
  ];
}

/**
 * The two id keys are tested first, since given_id would otherwise become "Given". Other keys lose
 * an "_id" ending: father_id gives "Father", date_of_birth gives "Date of birth".
 */
function labelOf(key: string) {
  if (key === 'tattoo' || key === 'given_id') return 'Id';
  const words = key.replace(/_id$/, '').replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** Cards name the father and the mother in places of their own. */
function withParents(litter: Litter, { barn, format }: AccountCall) {
  // Gives an array of one brief breeder, or an empty array for an unknown id, because flat()
  // dissolves the inner [].
  const parent = (id: number) => [barn.breeders.get(id) ?? []].flat().map((one) => briefBreeder(one, format));
  return {
    ...showLitter(litter, barn, format),
    father: parent(litter.father_id),
    mother: parent(litter.mother_id),
  };
}

export const cageRoutes: Routes = {
  'GET admin/cages': (call) => {
    const rows = cagesOf(call).filter(({ name }) => finds(call.query.get('searchQuery'), name));
    const page = pageOf(sorted(rows, call.query.get('order') ?? 'name|asc'), call.query);
    return { cages: { ...page, data: page.data.map((cage) => showCage(cage, call)) } };
  },
  // The kits that still live in the cage come first.
  'GET admin/cages/:id/getKits': withKits((kits, call) =>
    showKits([...kits.filter(isAlive), ...kits.filter((kit) => !isAlive(kit))], call),
  ),
  'GET admin/cages/:id/weigh': withKits((kits, call) => showKits(kitsAtHand(kits), call)),
  'POST admin/cages/:id/weigh': withKits((_, call) => weighKits(call)),
  'POST admin/cages/:id/weigh/bulk': withKits((kits, call) => weighTogether(kits, call)),
  'POST admin/cages/:id/sell': withKits((_, call) => sellKits(call)),
  'POST admin/cages/multiple': (call) => {
    const name = text(call.body.name).trim();
    return name ? labelSeveral(call, name) : refused({ name: 'The name field is required.' });
  },
  'DELETE admin/cages/multiple': (call) => labelSeveral(call, ''),

  'GET admin/cage-cards/templates': ({ barn, query }) => {
    const type = query.get('type');
    const rows = [...barn.templates.values()].filter((template) => !type || template.type === type);
    if (!query.has('page')) return { templates: rows, totalPages: 1 };
    const page = pageOf(rows, query);
    return { templates: page.data, totalPages: page.last_page };
  },
  'POST admin/cage-cards/templates': (call) => saveTemplate(call, call.world.nextId()),
  'PUT admin/cage-cards/templates/:id': (call) => {
    const id = number(call.params.id);
    return call.barn.templates.has(id) ? saveTemplate(call, id) : undefined;
  },
  'DELETE admin/cage-cards/templates/:id': ({ barn, params }) => ({
    status: barn.templates.delete(number(params.id)),
  }),
  'POST admin/cage-cards/templates/:id/copy': ({ barn, params, world }) => {
    const template = barn.templates.get(number(params.id));
    if (!template) return undefined;
    // The copy is shallow, so nested values such as fields are shared with the original until
    // either template is saved, which replaces that entry whole.
    const copy = { ...template, id: world.nextId(), name: `${text(template.name)} copy` };
    barn.templates.set(copy.id, copy);
    return { status: true, ...copy };
  },
  'GET admin/cage-cards/fields-list': () => ({
    breeder: { main: breederFields, table: [] },
    litter: { main: litterFields, table: kitFields },
  }),
  'GET admin/cage-cards/first-entities': (call) => {
    const { barn, format } = call;
    const [breeder] = barn.breeders.values();
    const litter = [...barn.litters.values()].find((candidate) => kitsOf(candidate, barn).some(isAlive));
    return {
      breeder: breeder && {
        ...showBreeder(breeder, barn, format),
        father_id: barn.breeders.get(breeder.father_id)?.name ?? '',
        mother_id: barn.breeders.get(breeder.mother_id)?.name ?? '',
      },
      litter: litter && {
        ...withParents(litter, call),
        rabbit_kits: showKits(kitsOf(litter, barn), call),
      },
    };
  },
  'GET admin/cage-cards/breeders': ({ barn, query, format }) => {
    // "buck" and "doe" filter by sex and "categories" by category; any other filter leaves all
    // active breeders. The category is compared as a string because the query holds text.
    const [filter, category] = [query.get('filter'), query.get('category')];
    return [...barn.breeders.values()]
      .filter(isActive)
      .filter(({ sex }) => !['buck', 'doe'].includes(filter ?? '') || sex === filter)
      .filter(({ category_id }) => filter !== 'categories' || String(category_id) === category)
      .map((breeder) => briefBreeder(breeder, format));
  },
  'GET admin/cage-cards/litters': (call) =>
    [...call.barn.litters.values()]
      .filter(({ archived }) => !archived)
      .map((litter) => withParents(litter, call)),
  'GET admin/cage-cards/print-batch/:template/:ids': print,
};
