import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Task } from '#/api/tasks/Task';
import { birthTaskOf } from './birthTaskOf';
import type { TaskDataState } from './taskDataReducer';

const task = (id: number, subtype: string) => ({ id, subtype, breed_id: 7, closed: 0, archived: 0 }) as Task;
const [check, kindle] = [task(1, 'check'), task(2, 'birth')];

test.each<[string, Partial<TaskDataState>, Task]>([
  ['listed', { tasks: [check, kindle] }, kindle],
  ['found by a search', { tasks: [check], searchTask: [kindle] }, kindle],
  ['not on the device', { tasks: [check] }, check],
])("a birth that a pregnancy check has found belongs to the doe's own task: %s", (_case, known, expected) => {
  const state = { tasks: [], searchTask: null, ...known } as unknown as TaskDataState;
  expect(birthTaskOf({ id: 7 } as BreedPlan, check, state)).toBe(expected);
});
