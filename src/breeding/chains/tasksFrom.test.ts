import type { ChainPreview } from '#/api/breeding/ChainPreview';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { tasksFrom } from './tasksFrom';

const task = (id: number | string, date: string) => ({ breed_chain_item_id: id, name: '', icon: '', date });
const chain = {
  breed_chain: {
    id: 7,
    name: 'Default',
    items: [
      { id: 71, days: 0 },
      { id: 72, days: '14' },
    ],
  },
  events: [task(71, '01/01/2026'), task('72', '15/01/2026'), task(99, '02/02/2026')],
} as unknown as ChainPreview;

test('the tasks of a template fall due from the day of the breeding, also over a change of the clock', () => {
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
  expect(tasksFrom(chain, { iso: '2026-03-01' }).map(({ date }) => date)).toEqual([
    '01/03/2026',
    '15/03/2026',
    // The server alone knows when a task outside of the template is due.
    '02/02/2026',
  ]);
});
