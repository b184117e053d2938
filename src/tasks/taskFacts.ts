import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';

/** Whom a task is about: one of the two, or neither. */
export type TaskSubjects = { breeder?: Breeder; litter?: Litter };

/** The breeder or the litter that the task names; a general task has neither. */
export function subjectOf({ type, breeders, litters }: Task): TaskSubjects {
  return {
    breeder: type === 'breeder' ? breeders?.[0] : undefined,
    litter: type === 'litter' ? litters?.[0] : undefined,
  };
}

export const hasSubject = ({ breeder, litter }: TaskSubjects) => Boolean(breeder ?? litter);

export const isClosed = ({ closed }: Task) => Number(closed) === 1;
export const isArchived = ({ archived }: Task) => Number(archived) === 1;

/** What takes a task out of a list, once the user has confirmed it. */
export type TaskRemoval = { task: Task; about: 'delete' | 'unarchive' };
