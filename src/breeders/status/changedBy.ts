import type { Breeder } from '#/api/breeders/Breeder';
import { today } from '#/core/dates/days';
import { userDate } from '#/core/dates/userDate';
import type { BreederAction } from './BreederAction';

/** What a status change makes of the breeder's record; null when the breeder is gone. */
export function changedBy(action: BreederAction): Partial<Breeder> | null {
  const changes: Record<BreederAction, Partial<Breeder> | null> = {
    Delete: null,
    Archive: { archived: 1 },
    Unarchive: { archived: 0 },
    Cull: { culled: 1 },
    Uncull: { culled: 0 },
    Died: { died: 1 },
    'Undo Died': { died: 0 },
    'Undo Butcher': { butchered: 0 },
    Sold: { sold_at: userDate(today()) },
    Unsold: { sold_at: null },
  };
  return changes[action];
}
