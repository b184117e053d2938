import { CageCardService } from '#/api/cages/CageCardService';
import type { Id } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { firstErrorOf } from '#/core/requests/refusal';

const consents = ['Breeder is transferrable to this email.', 'Kit is transferrable to this email.'];

const tellReason = (reason = 'Please try again.') =>
  AppAlert.show('Failed email', `Something wrong - ${reason}`);

/** Whether the records of all these rabbits may go to the address. Otherwise the user has been told why not. */
export async function canTransfer(
  ids: readonly Id[],
  email: string,
  isBreeder: boolean,
  tell: (reason?: string) => void = tellReason,
): Promise<boolean> {
  for (const id of ids) {
    // The client tells about a request that failed.
    const answer = await CageCardService.checkTransferrable(id, { email }, isBreeder).catch(() => null);
    if (!answer?.data || answer.status >= 500) return false;
    const { message = firstErrorOf(answer) } = answer.data;
    if (message && consents.includes(message)) continue;
    tell(message);
    return false;
  }
  return true;
}
