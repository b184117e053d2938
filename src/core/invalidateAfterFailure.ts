import { askServer } from '#/platform/askServer';
import { invalidateAll } from './invalidateAll';

/**
 * Call it after a failed change, to load again what is in sight. Without an answer the change may have been made, and
 * after a refusal another device may have changed the record. Offline it does nothing.
 */
export async function invalidateAfterFailure(): Promise<void> {
  if ((await askServer()) > 0) invalidateAll();
}
