import { startLeaving, whenNoneLeaves } from './windowOrder';

test('a window opens when the last one that leaves has gone, unless it gave up', () => {
  const shown: string[] = [];
  const menuGone = startLeaving({});
  const dialogGone = startLeaving({});
  whenNoneLeaves(() => shown.push('form'));
  whenNoneLeaves(() => shown.push('picker'))();
  menuGone();
  expect(shown).toEqual([]);
  dialogGone();
  expect(shown).toEqual(['form']);
  whenNoneLeaves(() => shown.push('next'));
  expect(shown).toEqual(['form', 'next']);
});
