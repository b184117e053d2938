import { AppAlert } from '#/core/alerts';
import type { Answer } from '#/core/requests/Answer';
import { isErrorShown } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';

/** Tells that a rabbit is sold, but that its records didn't go to the buyer, and why if the server says so. */
export function tellSoldOnly(name: string, refusal: Answer<unknown> | null | undefined): void {
  const reason = refusal && !isErrorShown(refusal) && refusalText(refusal);
  AppAlert.show(
    'Success',
    `${name} has been sold, but couldn't be transferred${reason ? `: ${reason}` : '.'}`,
  );
}
