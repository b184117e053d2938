import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Task } from '#/api/tasks/Task';

import { planFacts } from './planFacts';

const events = ['02/01/2026', '02/15/2026', '03/04/2026'].map((date) => ({ date }) as Task);
const plan: BreedPlan = {
  id: 1,
  name: 'Rex & Ivy',
  date: '02/01/2026',
  events,
  active_events: events.slice(1),
};

test.each<[Partial<BreedPlan>, object]>([
  [{}, { 'Due Date': '03/04/2026', '#Tasks': '1/3', Status: 'Active' }],
  [{ birthed: 1, missed: 1 }, { Status: 'Birthed' }],
  [
    { missed: 1, events: [], active_events: [] },
    { 'Due Date': '--', '#Tasks': '0/0', Status: 'Missed' },
  ],
])('a breeding with %j tells %j', (members, expected) => {
  expect(Object.fromEntries(planFacts({ ...plan, ...members }))).toMatchObject(expected);
});
