/*
 * Runs the waiting functions of the window order against fake timers. The sets of open and leaving
 * windows belong to the module and outlast a test, so each test ends with all its windows gone.
 */
import { register, startLeaving, whenNoneIsInside, whenNoneIsOpen, whenNoneLeaves } from './windowOrder';

beforeEach(() => jest.useFakeTimers());

test('a window opens when the last one that leaves has gone, unless it gave up', () => {
  const shown: string[] = [];
  const menuGone = startLeaving({});
  const dialogGone = startLeaving({});
  whenNoneLeaves(() => shown.push('form'));
  // The second call cancels at once, so the picker never shows.
  whenNoneLeaves(() => shown.push('picker'))();
  menuGone();
  jest.runAllTimers();
  expect(shown).toEqual([]);
  dialogGone();
  jest.runAllTimers();
  expect(shown).toEqual(['form']);
  // With nothing leaving, this runs at once, without a timer.
  whenNoneLeaves(() => shown.push('next'));
  expect(shown).toEqual(['form', 'next']);
});

test('a window stays until the last one inside it has gone', () => {
  const [sheet, picker] = [{}, {}];
  const sheetGone = register([sheet], () => {});
  const pickerGone = register([sheet, picker], () => {});
  const hidden: string[] = [];
  // The picker's list names the sheet, so the sheet must wait, while nothing holds the picker.
  whenNoneIsInside(sheet, () => hidden.push('sheet'));
  whenNoneIsInside(picker, () => hidden.push('picker'));
  jest.advanceTimersByTime(500);
  expect(hidden).toEqual(['picker']);
  pickerGone();
  jest.advanceTimersByTime(500);
  expect(hidden).toEqual(['picker', 'sheet']);
  sheetGone();
});

test('windows that come uncalled wait for a quiet moment, and for one another', () => {
  const shown: string[] = [];
  const form = {};
  const formGone = register([form], () => {});
  let noticeGone = () => {};
  whenNoneIsOpen(() => {
    shown.push('notice');
    // Registering within the callback keeps the update waiting until the notice has gone.
    noticeGone = register([{}], () => {});
  });
  whenNoneIsOpen(() => shown.push('update'));
  whenNoneIsOpen(() => shown.push('wizard'))();
  jest.advanceTimersByTime(5000);
  formGone();
  // Only 400 of the 500 quiet milliseconds pass before a window opens again, which stops the
  // countdown.
  jest.advanceTimersByTime(400);
  const nextGone = register([form], () => {});
  jest.advanceTimersByTime(5000);
  expect(shown).toEqual([]);
  nextGone();
  jest.advanceTimersByTime(5000);
  expect(shown).toEqual(['notice']);
  noticeGone();
  jest.advanceTimersByTime(5000);
  expect(shown).toEqual(['notice', 'update']);
});
