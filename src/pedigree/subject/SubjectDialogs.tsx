/*
 * Renders nothing and leaves the given actions unread.
 */
import type { SubjectActions } from './useSubjectActions';

/** Not built yet. */
export function SubjectDialogs(_props: { actions: SubjectActions }) {
  return null;
}
