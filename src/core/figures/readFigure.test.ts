import { readFigure } from './readFigure';

/** The same text as money, as a weight or dose, and as a count; null is refused. */
test.each([
  ['', '', '', ''],
  ['  ', '', '', ''],
  ['12', '12', '12', '12'],
  [' 12.50 ', '12.50', '12.50', null],
  ['2,7', '2.7', '2.7', null],
  ['.5', '0.5', '0.5', null],
  ['2.', '2', '2', '2'],
  ['.', null, null, null],
  ['1,200', '1200', '1.200', '1200'],
  ['1.200', '1200', '1.200', '1200'],
  ['0.125', '0.125', '0.125', null],
  ['1234.567', '1234.567', '1234.567', null],
  ['1,250.00', '1250.00', '1250.00', null],
  ['1.250,00', '1250.00', '1250.00', null],
  ['1,250,000', '1250000', '1250000', '1250000'],
  ['1 250,5', '1250.5', '1250.5', null],
  ['12 50', null, null, null],
  ['1,25,0', null, null, null],
  ['1.250,00.5', null, null, null],
  ['-12.50', '-12.50', null, null],
  ['-', null, null, null],
  ['1/2', null, null, null],
  ['12 kg', null, null, null],
  ['1e3', null, null, null],
])('%j reads %j, %j and %j', (typed, money, measure, count) => {
  const read = (['money', 'measure', 'count'] as const).map((kind) => readFigure(typed, kind));
  expect(read).toEqual([money, measure, count]);
});

test('grams may be thousands: a figure that could be either is refused, unless a record has it as a number', () => {
  const read = ['1250', '850.5', '1,250.5', '1,200', '1.200', 907.185].map((typed) =>
    readFigure(typed, 'grams'),
  );
  expect(read).toEqual(['1250', '850.5', '1250.5', null, null, '907.185']);
});
