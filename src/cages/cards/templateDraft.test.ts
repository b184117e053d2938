/*
 * Checks the draft rules of a card template by running small steps over a draft: how size and
 * orientation affect each other, how stored hole values are read, and when a draft counts as
 * finished.
 */
import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import { templateDraft, type TemplateDraft } from './templateDraft';

const { of, withSize, withOrientation, finished } = templateDraft;
const template = {
  id: 4,
  name: 'Hutch',
  type: 'breeder',
  size: '3_5_index',
  orientation: 'vertical',
} as const;

/**
 * This changes only the current orientation; the remembered one stays vertical, which the cases
 * below depend on.
 */
const lie = (draft: TemplateDraft) => withOrientation(draft, 'horizontal');
const make = (size: CageCardTemplate['size']) => (draft: TemplateDraft) => withSize(draft, size);
const large = make('4_7_large');
const index = make('3_5_index');

// Each large step remembers the orientation it finds. With large twice, the second finds
// horizontal and remembers that, so index then gives horizontal instead of vertical.
test.each([
  ['a large card lies', [large], 'horizontal'],
  ['a smaller one stands again as it stood before', [large, index], 'vertical'],
  ['unless large was chosen twice', [large, large, index], 'horizontal'],
  ['another size takes back what the user has turned', [lie, index], 'vertical'],
  ['and comes back so from a large card', [lie, large, index], 'horizontal'],
])('%s', (_name, steps, orientation) => {
  expect(steps.reduce((draft, step) => step(draft), of()).orientation).toBe(orientation);
});

// Only '0' and 'false' as text mean no hole, so a missing value, read as 'undefined', counts as a
// hole.
test.each([
  ['0', '0'],
  [0, '0'],
  [false, '0'],
  ['1', '1'],
  [undefined, '1'],
])('a stored hole of %p is read as %p', (hole, read) => expect(of({ ...template, hole }).hole).toBe(read));

test('a turned card has no hole any more', () => {
  const upright = withOrientation(lie(of({ ...template, hole: '1' })), 'vertical');
  expect(upright.hole).toBe('0');
});

test('a template is laid out when it has a name, a type and a size that cards come in', () => {
  expect(finished(of())).toBeNull();
  expect(finished(of({ ...template, size: '9_9_poster' as '3_5_index' }))).toBeNull();
  const fields = { 18: 'old', 1: 'name' };
  expect(finished(of({ ...template, hole: '0', fields }))).toEqual({ ...template, hole: '0', fields });
});
