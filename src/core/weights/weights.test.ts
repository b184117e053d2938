import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { splitDecimalPounds, toPoundsAndOunces, totalOunces } from '#/core/weights/ounces';
import { GetWeightWithUnit, weightText } from '#/core/weights/weightText';

test.each([
  ['5', '', 80, 80],
  ['2', '3', 35, 35],
  ['', '7.5', 7.5, 7.5],
  ['2.5', '3', 43, 35],
  ['2,5', '', 40, 32],
  ['.', '3', NaN, NaN],
])('%p pounds and %p ounces are %p, by whole pounds %p', (pounds, ounces, total, byWholePounds) => {
  expect(totalOunces(pounds, ounces)).toBe(total);
  expect(totalOunces(pounds, ounces, { wholePounds: true })).toBe(byWholePounds);
});

test.each([
  ['2.5', { pounds: '2', ounces: '8' }],
  ['2.3', { pounds: '2', ounces: '4.8' }],
  ['2,25', { pounds: '2', ounces: '4' }],
  ['.5', { pounds: '', ounces: '8' }],
  ['2.', null],
  ['2', null],
])('leaving %p in the pounds field gives %p', (text, fields) => {
  expect(splitDecimalPounds(text)).toEqual(fields);
});

test.each([
  [37, '2 lbs 5 oz', '2 lbs 5.00 oz'],
  [32, '2 lbs 0 oz', '2 lbs 0 oz'],
  [33.5, '2 lbs 1.5 oz', '2 lbs 1.50 oz'],
  ['35.1', '2 lbs 3.1 oz', '2 lbs 3.10 oz'],
])('%p ounces read %s', (total, text, fixed) => {
  expect([weightText(total), weightText(total, true)]).toEqual([text, fixed]);
});

test('no weight is neither pounds nor ounces', () => {
  expect(toPoundsAndOunces(null)).toEqual({ pounds: 0, ounces: 0 });
});

test.each([
  ['lbs-oz', 35, '2 lbs 3 oz', '2 lbs 3.00 oz'],
  ['lbs-oz', 32, '2 lbs', '2 lbs'],
  ['lbs-oz', 35.1, '2 lbs 3.1 oz', '2 lbs 3.10 oz'],
  ['lbs-oz', 31.999, '2 lbs', '2 lbs'],
  ['kg', '2.50', '2.5 kg', '2.50 kg'],
  ['kg', 40 / 3, '13.33 kg', '13.33 kg'],
  ['kg', null, '', ''],
])('in %s a stored %p reads %p', (WeightUnit, weight, text, fixed) => {
  Object.assign(GlobalSettings, { WeightUnit });
  expect([GetWeightWithUnit(weight), GetWeightWithUnit(weight, true)]).toEqual([text, fixed]);
});
