import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';
import { changedTask, entryOf, isSubjectMissing, newTaskOf } from './taskEntry';

const bella = { id: 5, name: 'Bella', tattoo: 'B7', sex: 'doe' } as Breeder;
const litter = { id: 8, given_id: 'A7', parents: [{ name: 'Ruby' }, { name: 'Max' }] } as Litter;
const weighing: Task = {
  id: 3,
  name: 'Weigh',
  date: '03/10/2026',
  type: 'breeder',
  icon: 'fa-list-alt bg-orange',
  recurring: '2',
  breeders: [bella],
  breed_id: 77,
  closed: 0,
};

test('a new task carries its subject twice, and a general one none', () => {
  const entry = { ...entryOf({ litter }), name: 'Tattoo', date: '03/10/2026' };
  expect(entry.subject?.label).toBe('A7 : Ruby/Max');
  expect(newTaskOf(entry)).toEqual({
    name: 'Tattoo',
    date: '03/10/2026',
    recurring: 1,
    type: 'litter',
    icon: 'fa-venus-mars bg-blue',
    relation: { id: '8' },
    notes: '',
    type_id: 8,
  });
  expect(newTaskOf({ ...entry, type: 'general' })).toMatchObject({ relation: { id: '' }, type_id: '' });
  expect(isSubjectMissing({ ...entry, subject: null })).toBe(true);
});

test('an edit changes what the user changed, and keeps the plan and an icon that the form does not know', () => {
  const entry = entryOf({ task: weighing });
  expect(changedTask(weighing, { ...entry, name: 'Weigh Bella' })).toEqual({
    ...weighing,
    name: 'Weigh Bella',
    recurring: 2,
    notes: '',
    relation: { id: '5' },
    type_id: 5,
    holderName: 'Bella',
  });
  expect(changedTask(weighing, { ...entry, icon: 'fa-paw bg-gray' }).icon).toBe('fa-paw bg-gray');
});
