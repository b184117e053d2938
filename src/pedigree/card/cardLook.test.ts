import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { Border1, Border3 } from '#/core/enums/pedigreeFrames';
import { cardLook } from './cardLook';
import { gridFields } from './gridFields';

test.each([
  [{ border_type: 'v3', color_scheme: 'v4' }, Border3, '#03985d', '#cb5b28'],
  [{ border_type: 'v9', color_scheme: 'constructor' }, Border1, '#008fb8', '#d81a61'],
  [{}, Border1, '#008fb8', '#d81a61'],
])('settings %j', (settings, outer, buck, doe) => {
  const look = cardLook(settings);
  expect(look.outer).toBe(outer);
  expect(look.colorsOf('buck')).toMatchObject({ fill: buck, icon: 'mars' });
  expect(look.colorsOf('')).toMatchObject({ fill: doe, icon: 'venus' });
});

test('a card tells what its fields hold, as far as the settings show them', () => {
  const entry: PedigreeEntry = { level: 'me', breed: 'Rex', color: '', genotype: ['a', 'a', 'B', '_'] };
  const look = cardLook({ toggles: { breed: true, color: 1, genotype: true, legs: 0 } });
  expect(gridFields(entry, look)).toEqual([
    { label: 'BREED', value: 'Rex' },
    { label: 'COLOR', value: 'n/a' },
    { label: 'GENOTYPE', value: 'a\u200ba\u200bB\u200b_' },
  ]);
});
