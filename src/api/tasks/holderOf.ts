import { litterName } from '#/api/litters/litterName';
import type { Task } from './Task';

type Held = Pick<Task, 'type' | 'holderName' | 'breeders' | 'litters'>;

/** The name of the breeder or litter that a task is about; nothing for the user's own tasks. */
export function holderOf({ type, holderName, breeders, litters }: Held): string | undefined {
  if (type === 'breeder') return holderName || breeders?.[0]?.name;
  if (type === 'litter') return litterName({ given_id: holderName || litters?.[0]?.given_id });
  return undefined;
}
