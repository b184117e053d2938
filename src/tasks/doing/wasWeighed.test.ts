import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';
import { wasWeighed } from './wasWeighed';

const weighedOn = (day: number) => ({ weight_date: [new Date(2026, 2, day).getTime()] }) as Kit;
const never = { weight_date: null } as Kit;
const sold = { ...never, sold_at: '2026-03-01' };

test.each<[string, Kit[], boolean]>([
  ['all of its kits', [weighedOn(10), weighedOn(12)], true],
  ['one of two kits', [weighedOn(10), never], false],
  ['one kit too early', [weighedOn(10), weighedOn(9)], false],
  ['all but a sold one', [weighedOn(10), sold], true],
  ['no kit that is left', [sold], false],
])('a litter of which %s was weighed', (_case, kits, isDone) => {
  const litters = [{ id: 8 } as Litter];
  const task = { type: 'litter', subtype: 'weigh', date: '03/10/2026', litters, kits } as Task;
  expect(wasWeighed(task)).toBe(isDone);
});
