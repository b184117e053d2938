import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { changeFrom, draftOf, entryBody } from './EntryDraft';

const entry: PedigreeEntry = {
  id: 7,
  level: 'g3.f2',
  name: 'Finch',
  day_of_birth: '03/01/2024',
  weight: 88,
  notes: '["Calm"]',
  genotype: ['A', '_', '', '', '', '', '', '', '', '', '', ''],
};
const save = (change = {}) => entryBody(draftOf(entry, change), { isLinked: true, now: 1_700_000_000_900 });

test('an entry is saved with all that the form fills, and what it never showed', () => {
  expect(save({ born: '04/01/2024' })).toEqual({
    ...entry,
    prefix: '',
    custom_id: '',
    color: '',
    breed: '',
    aquired: '',
    registration_number: '',
    champion_number: '',
    legs: '',
    // The sex is missing, but the entry stands where a father does.
    sex: 'buck',
    born: '04/01/2024',
    day_of_birth: '04/01/2024',
    weight: '88',
    weight_date: 1_700_000_000_000,
    image: { delete: false, name: '', oldImage: '', path: '', temp: false },
    v_w_du_genotype: [],
  });
});

test('a breeder takes the whole place of whoever stood there, and the end of the link changes nothing else', () => {
  const doe = { id: 9, name: 'Ivy', tattoo: 'I9', sex: 'doe' as const, weight: [96, 80], genotype: [] };
  expect(save(changeFrom(doe))).toMatchObject({
    id: 7,
    name: 'Ivy',
    custom_id: 'I9',
    sex: 'doe',
    weight: '96',
    genotype: [],
    rabbit_breeders_id: 9,
    notes: '["Calm"]',
  });
  expect(save(changeFrom({ ...doe, genotype: null }))).toMatchObject({ genotype: entry.genotype });
  expect(save(changeFrom(null))).toMatchObject({ name: 'Finch', weight: '88', rabbit_breeders_id: null });
});
