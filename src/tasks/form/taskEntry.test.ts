import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import { editedTask } from '#/api/tasks/editedTask';
import type { Task } from '#/api/tasks/Task';
import { editOf, entryOf, isSubjectMissing, litterSubject, newTaskOf, type TaskEntry } from './taskEntry';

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
  holderName: 'Bella',
};

test('a new task carries its subject twice, and a general one none', () => {
  const entry = { ...entryOf({ litter }), name: 'Tattoo', date: { iso: '2026-03-10' } };
  expect(entry.subject?.label).toBe('A7 : Ruby/Max');
  expect(newTaskOf(entry)).toEqual({
    name: 'Tattoo',
    date: { iso: '2026-03-10' },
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

test('an edit changes what the user changed, and keeps what somebody else has changed since', () => {
  const from = entryOf({ task: weighing });
  const newest = { ...weighing, name: 'Weigh all', notes: 'Scale is in the barn', closed: 1 } as const;
  const saved = { ...newest, recurring: 2, relation: { id: '5' }, type_id: 5, holderName: 'Bella' };
  const save = (change: Partial<TaskEntry>) => editedTask(newest, editOf(from, { ...from, ...change }));
  expect(save({ date: { iso: '2026-03-11' } })).toEqual({ ...saved, date: '03/11/2026' });
  // The form has no such icon, and shows none.
  expect(save({ icon: 'fa-paw bg-gray' })).toEqual({ ...saved, icon: 'fa-paw bg-gray' });
  expect(save({ type: 'litter', subject: litterSubject(litter) })).toEqual({
    ...saved,
    type: 'litter',
    relation: { id: '8' },
    type_id: 8,
    litter_id: 8,
    holderName: 'A7',
  });
  const general = editedTask(
    { ...newest, type: 'litter', litter_id: 8 },
    editOf(from, { ...from, type: 'general', subject: null }),
  );
  expect(general).toMatchObject({ type: 'general', type_id: '', litter_id: null });
});
