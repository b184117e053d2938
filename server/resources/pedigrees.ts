/*
 * Shows, edits, copies, imports and prints the ancestors of breeders and kits. An entry is
 * addressed by its subject's id and a path of f and m steps, with the empty path for the subject
 * itself. What a user has written in an entry is kept apart from the animal's live record, and
 * edits, copies and saved imports all store it through one function. The public pages work without
 * an account and find their animal by token.
 */
import { animalAt, entryAt, pathOfLevel, showEntry, showTree } from '../answers/pedigree';
import { pdf } from '../answers/pdf';
import { html } from '../http/Reply';
import type { AccountCall, Call, OpenRoutes, Routes } from '../http/router';
import type { Barn, PedigreeEntry } from '../records/Barn';
import { finds } from '../records/pages';
import { isRecord, number, record, text, type Json } from '../records/values';
import { readPedigreePage } from './imports';

/**
 * Missing, unreadable or 0 gives 4; otherwise the number is held between 1 and 8, so 12 gives 8
 * and -3 gives 1.
 */
const depth = (value: unknown) => Math.min(8, Math.max(1, number(value) || 4));

function tree(call: AccountCall) {
  const { barn, params, query, format, world } = call;
  const subjectId = number(params.id);
  // One id is looked up among breeders and kits alike. New records of both kinds draw their ids
  // from the same counter.
  if (!barn.breeders.has(subjectId) && !barn.kits.has(subjectId)) return undefined;
  // With a pedigree_id the tree starts at that entry, which may be an ancestor; without one it
  // starts at the subject.
  const shown = barn.pedigree.get(number(query.get('pedigree_id')));
  return showTree(
    shown ?? entryAt(subjectId, '', barn, world),
    depth(query.get('generations')),
    barn,
    format,
    world,
  );
}

/**
 * These are the members that write stores and that save compares. One left out of this list would
 * be neither kept nor noticed as a change.
 */
const members = [
  'prefix',
  'name',
  'custom_id',
  'sex',
  'breed',
  'color',
  'day_of_birth',
  'aquired',
  'legs',
  'registration_number',
  'champion_number',
  'weight',
  'weight_date',
  'genotype',
  'v_w_du_genotype',
  'image',
  'rabbit_breeders_id',
];

function write(entry: PedigreeEntry, sent: Json, { barn, format }: Pick<AccountCall, 'barn' | 'format'>) {
  const written = Object.fromEntries(members.flatMap((name) => (name in sent ? [[name, sent[name]]] : [])));
  const days = ['day_of_birth', 'aquired'].filter((name) => name in written);
  // Replaces the written data as a whole: a member that was not sent is lost, not kept from
  // before. Days are read only if they were sent, while the weight is set in any case.
  entry.written = {
    ...written,
    ...Object.fromEntries(days.map((name) => [name, format.readDay(written[name])])),
    weight: format.ounces(sent.weight),
  };
  entry.notes = text(sent.notes);
  // A path means an ancestor, whose edits stay in the entry. For a kit there is no breeder to
  // find, so its edits stay there too.
  const breeder = entry.path ? undefined : barn.breeders.get(entry.subject_id);
  if (!breeder) return;
  // The first entry is the breeder itself.
  const { prefix, name, breed, color, legs, registration_number, champion_number, custom_id } = sent;
  // The tattoo is called custom_id in a pedigree. Sex, days and weight are not passed on to the
  // breeder.
  const texts = { prefix, name, breed, color, legs, registration_number, champion_number, tattoo: custom_id };
  for (const [member, value] of Object.entries(texts)) {
    // An empty text does clear the breeder's member; only undefined is skipped.
    if (value !== undefined) Object.assign(breeder, { [member]: text(value) });
  }
}

function save(call: AccountCall) {
  const { barn, params, body, format, world } = call;
  const id = number(params.id);
  // The id may be that of an entry or of a breeder, which stands for its first entry. Entries are
  // tried first.
  const entry = barn.pedigree.get(id) ?? (barn.breeders.has(id) ? entryAt(id, '', barn, world) : undefined);
  if (!entry) return undefined;
  const shown = showEntry(entry, '', barn, format, world);
  // Compared as JSON, so that nested values count by content. A member that is missing on both
  // sides counts as unchanged.
  const isKnown = (name: string) => JSON.stringify(body[name]) === JSON.stringify(shown[name]);
  // If only the notes were changed, the entry still shows the animal's current data.
  if (members.every(isKnown)) entry.notes = text(body.notes);
  else write(entry, body, call);
  return showEntry(entry, text(body.level) || 'me', barn, format, world);
}

/** Copies four generations of ancestors, on the father's line, the mother's or both. */
function copy({ barn, body, format, world }: AccountCall) {
  const from = number(body.from);
  // A breeder's tree is named by its first entry, which may be an ancestor; a kit's by the kit.
  const { subject_id: to, path: start } = barn.pedigree.get(number(body.to)) ?? {
    subject_id: number(body.to),
    path: '',
  };
  if (!barn.breeders.has(from) && !barn.kits.has(from))
    return { message: 'The pedigree to copy was not found.' };
  // Any line other than father or mother copies both.
  const wanted = { father: ['f'], mother: ['m'] }[text(body.line)] ?? ['f', 'm'];
  const visit = (path: string) => {
    const source = showEntry(entryAt(from, path, barn, world), '', barn, format, world);
    // The source is taken as it is shown, so live data becomes written data in the target and no
    // longer follows the source animal. If the target tree starts at f, the source's mother lands
    // at fm.
    write(entryAt(to, start + path, barn, world), source, { barn, format });
    if (path.length < 4) ['f', 'm'].forEach((parent) => visit(path + parent));
  };
  wanted.forEach(visit);
  return { status: true };
}

/** Reads animals in the order subject, father, mother, father's father and so on. */
function treeOf(animals: Json[]): Json {
  const result: Json = {};
  let next = 0;
  // Generations hold 1, 2, 4, 8 and 16 animals, so at most 31 are used. A generation that has
  // begun is filled up with blanks: 4 animals give one father's father and three empty places.
  for (let generation = 1; next < animals.length && generation <= 5; generation += 1) {
    const entry = (level: string, sex: string) => {
      // Each call takes the next animal, so the order in which entries are made decides who lands
      // where.
      const animal = animals[next++] ?? {};
      const { tattoo, date_of_birth: born, acquired, ...rest } = animal;
      const days = { day_of_birth: born ?? '', aquired: acquired ?? '' };
      // Members from the page replace the blank defaults, but the sex comes last, since the place
      // in the tree decides it. The ids are negative and differ within the tree: -1, -2 and so on.
      return {
        id: -next,
        level,
        name: '',
        prefix: '',
        notes: null,
        image: null,
        ...rest,
        ...days,
        custom_id: tattoo ?? '',
        sex,
      };
    };
    if (generation === 1) result.g1 = entry('me', text(animals[0]?.sex) || 'buck');
    else {
      // Generation 3 has 2 pairs, read as f1, m1, f2, m2: the father's parents and then the
      // mother's.
      const pairs = Array.from({ length: 2 ** (generation - 2) }, (_, index) => index + 1);
      result[`g${generation}`] = Object.fromEntries(
        pairs.flatMap((pair) => [
          [`f${pair}`, entry(`g${generation}.f${pair}`, 'buck')],
          [`m${pair}`, entry(`g${generation}.m${pair}`, 'doe')],
        ]),
      );
    }
  }
  return result;
}

/**
 * Reads a pedigree page with names and labels, whatever file it comes in, or the public page of a rabbit.
 * Nothing here can read a photo, which is answered as a picture that could not be read.
 */
function importPedigree(call: AccountCall) {
  const { body, files, world, format } = call;
  // Takes abc from both /p/abc and /p/k/abc. The address itself is not fetched; the token is
  // looked up among the farms held here.
  const token = /\/p\/(?:k\/)?([\w-]+)/.exec(text(body.url))?.[1];
  const found = token && findByToken(call, token);
  if (found) return showTree(entryAt(found.id, '', found.barn, world), 4, found.barn, format, world);
  // latin1 turns each byte into one character, so a file of any kind can be searched for labels.
  const animals = readPedigreePage(files.import?.content.toString('latin1') ?? '');
  return animals.length ? treeOf(animals) : { message: 'Whoops!' };
}

function saveImported({ barn, body, format, world }: AccountCall) {
  const subjectId = number(body.breeder_id);
  for (const [generation, entries] of Object.entries(record(body.generations))) {
    // The first generation is the subject itself, whose own data an import leaves alone.
    if (!isRecord(entries) || generation === 'g1') continue;
    for (const [slot, sent] of Object.entries(entries)) {
      // Key and slot together give back the level names that treeOf made, such as g3.f1.
      const entry = entryAt(subjectId, pathOfLevel(`${generation}.${slot}`), barn, world);
      if (isRecord(sent)) write(entry, sent, { barn, format });
    }
  }
  return { status: true };
}

function findByToken({ world }: Call, token: string): { id: number; barn: Barn } | undefined {
  // Searches the farms of all accounts, so the barn is returned too: the animal need not be in the
  // caller's.
  for (const { barn } of world.accounts.flatMap(({ farms }) => farms)) {
    const animal = [...barn.breeders.values(), ...barn.kits.values()].find((one) => one.token === token);
    if (animal) return { id: animal.id, barn };
  }
  return undefined;
}

const relations: [path: string, label: string][] = [
  ['', ''],
  ['f', 'Sire'],
  ['m', 'Dam'],
  ['ff', "Sire's sire"],
  ['fm', "Sire's dam"],
  ['mf', "Dam's sire"],
  ['mm', "Dam's dam"],
];

/** The first three generations as lines of text. */
function linesOf(subjectId: number, barn: Barn, world: Call['world']): string[] {
  return relations.map(([path, label]) => {
    const animal = animalAt(subjectId, path, barn, world);
    const written = entryAt(subjectId, path, barn, world).written;
    // Written names go before live ones. A written empty text hides the live name, as only null
    // and undefined fall through.
    const name = [written?.prefix ?? animal?.prefix, written?.name ?? animal?.name].filter(Boolean).join(' ');
    // The subject has no label and so stands as a bare name, which publicPage uses as its title.
    return `${label}${label && ': '}${name || 'Unknown'}`;
  });
}

const document = (title: string) => (call: AccountCall) => {
  const { barn, params, world } = call;
  const id = number(params.id);
  if (!barn.breeders.has(id) && !barn.kits.has(id)) return undefined;
  return pdf([[title, '', ...linesOf(id, barn, world)]]);
};

/**
 * Both signs are replaced in one pass, so the & of a new &lt; is not escaped again. Quotes stay as
 * they are: the result belongs between tags, not in an attribute.
 */
const escaped = (line: string) => line.replace(/[<&]/g, (sign) => (sign === '<' ? '&lt;' : '&amp;'));

function publicPage(call: Call) {
  const found = findByToken(call, call.params.token ?? '');
  if (!found) return html('<h1>This pedigree does not exist.</h1>', 404);
  const [name = '', ...ancestors] = linesOf(found.id, found.barn, call.world).map(escaped);
  return html(
    `<!doctype html><title>${name}</title><h1>${name}</h1><ul>${ancestors.map((line) => `<li>${line}`).join('')}</ul>`,
  );
}

export const publicPedigreeRoutes: OpenRoutes = { 'GET p/:token': publicPage, 'GET p/k/:token': publicPage };

/**
 * Breeders and kits share handlers, since these look an id up in both.
 */
export const pedigreeRoutes: Routes = {
  'GET admin/breeders/:id/getPedigree': tree,
  'GET admin/kits/:id/getPedigree': tree,
  'GET admin/pedigrees/:id': ({ barn, params, format, world }) => {
    const entry = barn.pedigree.get(number(params.id));
    return entry && showEntry(entry, 'me', barn, format, world);
  },
  'PUT admin/pedigrees/:id': save,
  'GET admin/pedigrees/copy/options': ({ barn, query }) => ({
    options: [...barn.kits.values()]
      .filter(({ id, archived }) => String(id) !== query.get('exclude') && !archived)
      .filter((kit) => finds(query.get('searchQuery'), kit.name, kit.given_id))
      .map((kit) => ({ id: kit.id, title: kit.name || kit.given_id })),
  }),
  'POST admin/pedigrees/copy': copy,
  'POST admin/import/pedigree': importPedigree,
  'POST admin/pedigrees/saveImported': saveImported,

  'GET admin/breeders/:id/pdf': document('Pedigree'),
  'GET admin/kits/:id/pdf': document('Pedigree'),
  'GET admin/breeders/:id/birth-certificate-pdf': document('Birth certificate'),
  'POST admin/breeders/:id/pdf/email': ({ body }) => ({
    message: `Successfuly sent the pedigree to ${text(body.email)}`,
  }),
};
