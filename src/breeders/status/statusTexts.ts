import type { Breeder } from '#/api/breeders/Breeder';
import type { StatusAction } from './BreederAction';
import { breederActions, herdActions, type HerdAction } from './breederActions';
import type { StatusHost } from './statusHosts';

/** One breeder, or those marked in the list. */
export type StatusTarget = Breeder | readonly Breeder[];

export const isHerd = (target: StatusTarget): target is readonly Breeder[] => Array.isArray(target);

/** What `DeleteConfirmationModal` says when it asks about a status change. */
export function statusQuestion(action: StatusAction, target: StatusTarget, host: StatusHost) {
  const labels = { deleteTitle: action, deletingTitle: 'Saving...' };
  if (isHerd(target)) {
    const showName = target.map(({ name, cage }) => ({ name, cage: cage ?? undefined }));
    return {
      ...labels,
      title: 'Confirmation',
      message: herdActions[action as HerdAction].question,
      showName,
    };
  }
  const { title, question, other } = breederActions[action];
  const message = question?.(target.name) ?? `${action.toLowerCase()} ${target.name}`;
  if (host.isPlain) return { ...labels, title: 'Confirmation', message };
  return {
    ...labels,
    title: title?.(target.name) ?? 'Confirmation',
    message: `${message}?`,
    isOtherActionDisplay: Boolean(other),
  };
}

/** What the user reads once the server has accepted; null for nothing. */
export function statusSuccess(
  action: StatusAction,
  target: StatusTarget,
  host: StatusHost,
  isOther: boolean,
): string | null {
  if (isHerd(target)) return herdActions[action as HerdAction].done;
  const usual =
    isOther && action === 'Archive' ? ' has been marked as archive.' : breederActions[action].done;
  const { [action]: text = usual } = host.done;
  return host.isPlain || text === null ? null : target.name + text;
}
