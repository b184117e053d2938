import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';
import { hasSubject, subjectOf, type TaskSubjects } from '#/tasks/taskFacts';

/** The views from which a task can be done. */
export type TaskPlace = 'list' | 'timeline' | 'calendar' | 'week' | 'notifications';

type BreederWork = 'breeder weights' | 'breeder butchering' | 'birth' | 'pregnancy check';
type LitterWork = 'litter weights' | 'litter butchering';

/** The dialog that records the work of a task, and for whom. */
export type TaskWork =
  | { dialog: 'breeding'; breeder?: Breeder; plan?: BreedPlan }
  | { dialog: BreederWork; breeder: Breeder }
  | { dialog: LitterWork; litter: Litter };

const breederWork: Partial<Record<string, BreederWork>> = {
  weigh: 'breeder weights',
  butch: 'breeder butchering',
  birth: 'birth',
  check: 'pregnancy check',
};

const litterWork: Partial<Record<string, LitterWork>> = {
  weigh: 'litter weights',
  butch: 'litter butchering',
};

const notOffered: Record<TaskPlace, readonly TaskWork['dialog'][]> = {
  list: [],
  timeline: ['litter butchering'],
  calendar: ['litter butchering'],
  week: ['litter butchering', 'breeder weights'],
  notifications: ['litter butchering'],
};

/**
 * What a task asks for in a view; nothing when the task form is all there is for it. A breeding needs its plan:
 * only the notifications schedule a new one where there is none.
 */
export function workOf(
  task: Task,
  place: TaskPlace,
  { breeder, litter }: TaskSubjects = subjectOf(task),
  plan: BreedPlan | undefined = planOf(task),
): TaskWork | null {
  const subtype = task.subtype ?? '';
  if (subtype === 'breed') {
    if (!plan) return place === 'notifications' && breeder ? { dialog: 'breeding', breeder } : null;
    const showsAnyPlan = place !== 'list' && place !== 'timeline';
    const isToCome = Number(plan.is_future_breeding) === 1;
    return showsAnyPlan || (isToCome && breeder) ? { dialog: 'breeding', breeder, plan } : null;
  }

  const ofBreeder = breeder && breederWork[subtype];
  const ofLitter = litter && litterWork[subtype];
  const work: TaskWork | null = ofBreeder
    ? { dialog: ofBreeder, breeder }
    : ofLitter
      ? { dialog: ofLitter, litter }
      : null;
  return work && !notOffered[place].includes(work.dialog) ? work : null;
}

/** The plan that the task itself carries. */
export const planOf = ({ breed, breed_id }: Task) =>
  breed_id ? breed?.find(({ id }) => Number(id) === Number(breed_id)) : undefined;

const kindsOfWork = new Set<unknown>(['breed', 'weigh', 'butch', 'birth', 'check']);

/** Whether the task is done in a dialog and not just ticked off. */
export const isActionable = (task: Task) => kindsOfWork.has(task.subtype) && hasSubject(subjectOf(task));
