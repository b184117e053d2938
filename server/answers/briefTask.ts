/*
 * Gives the short form of a task, with its kind read from its icon because the answer's `subtype`
 * has no field of its own in the record.
 */
import type { Task } from '../records/Barn';
import type { Format } from '../records/Format';
import type { Told } from './Told';

/** What a task's icon stands for. */
const kinds: Record<string, string> = {
  'fa-venus-mars': 'breed',
  'fa-check': 'check',
  'fa-inbox': 'nest',
  'fa-birthday-cake': 'birth',
  'fa-balance-scale': 'weigh',
  'fa-medkit': 'medical',
  'fa-cutlery': 'butch',
  'fa-calendar': 'calender',
  'fa-heart': 'heart',
  'fa-asterisk': 'star',
  'fa-bookmark': 'bookmark',
  'fa-eye': 'eye',
  'fa-flag': 'flag',
  'fa-paw': 'paw',
  'fa-trophy': 'trophy',
};

/**
 * Only the first word of the icon counts, so `fa-check` followed by other classes still gives
 * `check`. An icon that isn't in the table gives an empty text.
 */
export const kindOf = (task: Task) => kinds[task.icon.split(' ')[0] ?? ''] ?? '';

/**
 * A plan or chain item of 0 means none and is told as null.
 */
export const briefTask = (task: Task, format: Format) =>
  ({
    id: task.id,
    name: task.name,
    date: format.day(task.date),
    type: task.type,
    subtype: kindOf(task),
    icon: task.icon,
    recurring: task.recurring,
    notes: task.notes,
    closed: task.closed,
    archived: task.archived,
    breed_id: task.plan_id || null,
    breed_chain_item_id: Number(task.chain_item_id) || null,
  }) satisfies Told<Omit<Task, 'subject_id' | 'chain_item_id' | 'seen' | 'read'>>;
