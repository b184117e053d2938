import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';
import { type TaskPlace, workOf } from './workOf';

const bella = { id: 5, name: 'Bella', sex: 'doe' } as Breeder;
const litter = { id: 8, given_id: 'A7' } as Litter;
const task = (subtype: string, type: Task['type']) =>
  ({ id: 1, type, subtype, breeders: [bella], litters: [litter], breed_id: 77 }) as Task;

const places: TaskPlace[] = ['list', 'timeline', 'calendar', 'week', 'notifications'];
const dialogs = (of: Task, plan?: BreedPlan) =>
  places.map((place) => workOf(of, place, undefined, plan)?.dialog ?? 'form');
const everywhere = (dialog: string) => places.map(() => dialog);

test.each<[Task['type'], string, string[]]>([
  ['breeder', 'butch', everywhere('breeder butchering')],
  ['breeder', 'birth', everywhere('birth')],
  ['breeder', 'check', everywhere('pregnancy check')],
  ['breeder', 'nest', everywhere('form')],
  ['litter', 'weigh', everywhere('litter weights')],
  ['litter', 'birth', everywhere('form')],
  ['litter', 'breed', everywhere('form')],
  ['general', 'weigh', everywhere('form')],
  ['breeder', 'weigh', ['breeder weights', 'breeder weights', 'breeder weights', 'form', 'breeder weights']],
  ['litter', 'butch', ['litter butchering', 'form', 'form', 'form', 'form']],
])('a %s task of the kind %s', (type, subtype, expected) => {
  expect(dialogs(task(subtype, type))).toEqual(expected);
});

test.each<[string, Partial<BreedPlan> | undefined, string[]]>([
  ['to come', { is_future_breeding: 1 }, everywhere('breeding')],
  ['of the past', { is_future_breeding: 0 }, ['form', 'form', 'breeding', 'breeding', 'breeding']],
  ['without a plan', undefined, ['form', 'form', 'form', 'form', 'breeding']],
])('a breeding %s', (_case, plan, expected) => {
  expect(dialogs(task('breed', 'breeder'), plan as BreedPlan)).toEqual(expected);
});

test('the plan is found among those of the task', () => {
  const plan = { id: 77, is_future_breeding: 1 } as BreedPlan;
  const breeding = { ...task('breed', 'breeder'), breed: [{ id: 76 } as BreedPlan, plan] };
  expect(workOf(breeding, 'list')).toEqual({ dialog: 'breeding', breeder: bella, plan });
});
