import type { Breeder } from '#/api/breeders/Breeder';
import { blankImage } from '#/api/images/ImageRef';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import type { WeightEntry } from '#/ui/weights/WeightEntry';
import { namedAsStored, readWeights } from '#/ui/weights/weightLists';
import { allelesEn, allelesOfColor, readAlleles, writeAlleles } from './alleles';
import { draftOf, newDraft } from './BreederDraft';
import { createBody, multiEditBody, updateBody } from './breederBodies';
import { nextTattoo } from './nextTattoo';

beforeEach(() =>
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY', DefaultBreed: 'Rex', DefaultPrefix: 'FBR' }),
);

const [first, last] = ['1.jpg', '2.jpg'].map((path) => ({ ...blankImage, path })) as [
  typeof blankImage,
  typeof blankImage,
];
const stored: Breeder = {
  id: 7,
  name: 'Bella',
  sex: '',
  category_id: 12,
  category_name: 'Gone from the list',
  father_id: 3,
  weight: [35, 32],
  weight_date: [new Date(2025, 2, 9, 15).getTime(), null],
  weight_unit: 'Pound/Ounces',
  genotype: ['A', 'at'],
  v_w_du_genotype: ['', '', '', '', '', '', 'si1', 'si2'],
};

test('a new breeder with nothing but a name', () => {
  expect(createBody({ ...newDraft(), name: 'Bella', category_id: 'new', category_name: 'Pets' }, [])).toEqual(
    {
      ...{ category_id: '1', category_name: 'Pets', prefix: 'FBR', name: 'Bella', breed: 'Rex', cage: '' },
      ...{ tattoo: '', sex: '', weight: [], father_id: 0, mother_id: 0, color: '', date_of_birth: null },
      ...{
        aquired: null,
        registration_number: '',
        champion_number: '',
        legs: '',
        notes: '',
        image: blankImage,
      },
      ...{ images: [], genotype: [], v_w_du_genotype: [], weight_date: [], update_weight_format: true },
    },
  );
  expect(createBody(newDraft(), [first, last]).image).toBe(first);
});

test('an edit sends back what it does not change', () => {
  const newest = { ...stored, image: last, images: [first, last] };
  const body = updateBody(newest, { from: draftOf(stored), to: draftOf(stored) });
  expect(body).toMatchObject({
    ...{ id: 7, sex: '', category_id: 12, category_name: 'Gone from the list', father_id: 3, mother_id: 0 },
    ...{ image: last, images: [first, last], weight: [35, 32], update_weight_format: true },
    genotype: ['A', 'at', '', '', '', '', '', '', '', '', '', ''],
    v_w_du_genotype: stored.v_w_du_genotype,
  });
  expect(body.weight_date).toEqual(stored.weight_date);
  expect(body).not.toHaveProperty('A1');
  expect(updateBody({ ...newest, images: [first] }).image).toBe(first);
});

const at = new Date(2026, 2, 9).getTime();
const [one, other] = readWeights({ weight: [80, 80], weight_date: [at, at], weight_unit: 'Pound/Ounces' });
test.each([
  ['one of two equal weighings deleted', [other], [80]],
  ['the day of one corrected', [{ ...one, day: { iso: '2026-03-08' }, at: undefined }, other], [80, 80]],
  ['one more, much like the others', [{ ...one, id: 'new 1', text: 80.2 }, one, other], [80, 80, 80]],
])('a save that is sent again, since its answer was lost, changes nothing more: %s', (_, left, weight) => {
  const edit = {
    from: { weight_data: [one, other] as WeightEntry[] },
    to: { weight_data: namedAsStored(left as WeightEntry[]) },
  };
  const first = updateBody({ ...stored, weight: [80, 80], weight_date: [at, at] }, edit);
  const { weight_date } = first;
  expect(first.weight).toEqual(weight);
  expect(updateBody({ ...stored, weight, weight_date }, edit)).toMatchObject({ weight, weight_date });
});

test('an allele that is set leaves the others as another device has set them', () => {
  const newest = { ...stored, genotype: ['A', 'a', 'b', 'b'] };
  const shown = draftOf(stored);
  expect(updateBody(newest, { from: shown, to: { ...shown, C1: 'C' } })).toMatchObject({
    genotype: ['A', 'a', 'b', 'b', 'C', '_', '', '', '', '', '', ''],
    v_w_du_genotype: stored.v_w_du_genotype,
  });
});

test('several breeders keep what the form leaves empty', () => {
  const breeders = [stored, { ...stored, id: 9 }];
  const untouched = {
    category_id: '',
    prefix: '',
    breed: '',
    cage: '',
    sex: '',
    color: '',
    breeders: [7, 9],
  };
  expect(multiEditBody({}, breeders)).toEqual(untouched);
  expect(multiEditBody({ category_id: 3, cage: 'B2' }, breeders)).toMatchObject({
    category_id: 3,
    cage: 'B2',
  });
});

test('alleles go with their loci', () => {
  const none = readAlleles({});
  expect(writeAlleles({ ...none, A1: 'A', Si2: 'si' })).toEqual({
    genotype: ['A', '_', '', '', '', '', '', '', '', '', '', ''],
    v_w_du_genotype: ['', '', '', '', '', '', '_', 'si'],
  });
  const black = { ...none, V1: 'v', ...allelesOfColor('Black(aa B_ C_ D_ E_)') };
  expect(writeAlleles(black)).toEqual({
    genotype: ['a', 'a', 'B', '_', 'C', '_', 'D', '_', 'E', '_', 'en', 'en'],
    v_w_du_genotype: ['v', '_', '', '', '', '', '', ''],
  });
  expect(allelesEn(true)).toEqual({ En1: 'En', En2: 'en' });
});

test.each([
  [[], '1'],
  [['12', '7A', 'X3'], '13'],
  [['9E9', null, 'Infinity', ' 4'], '10'],
])('after the IDs %j the next is %s', (tattoos, next) => {
  expect(nextTattoo(tattoos.map((tattoo) => ({ ...stored, tattoo })))).toBe(next);
});
