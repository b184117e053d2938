import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import type { Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { mixpanelEvent } from '#/core/analytics';
import { MixPanelType } from '#/core/enums/usageEvents';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal, firstErrorOf, isRefused, isErrorShown } from '#/core/requests/refusal';
import { kitName } from '#/kits/kitName';
import { tellSoldOnly } from '#/kits/sale/tellSoldOnly';
import { kitHosts, type KitHost } from './kitHosts';

/** A sale, or its end, is refused by any answer with a message. */
export const isSaleRefused = (answer: Answer<Outcome>) => isRefused(answer) || Boolean(answer.data?.message);

export function tellSaleRefused(answer: Answer<Outcome>): void {
  if (isErrorShown(answer)) return;
  const reason = firstErrorOf(answer) ?? answer.data?.message;
  if (reason) AppAlert.show('Failed', `Something wrong From Api \n ${reason}`);
  else alertRefusal(answer);
}

type KitSaleEntries = { email?: string; price: string };

/** Sells a kit and offers its records to the buyer. True when it is sold; otherwise the user has been told why not. */
export async function sellKit(kit: Kit, { email, price }: KitSaleEntries, host: KitHost) {
  const { id } = kit;
  // The client tells about requests that failed.
  const sale = await KitService.sold(id, price).catch(() => null);
  if (!sale) return false;
  if (isSaleRefused(sale)) {
    tellSaleRefused(sale);
    return false;
  }
  mixpanelEvent(MixPanelType.KitMarkedAsSold, { 'Kit ID': id });

  const { sold, transferred } = kitHosts[host];
  let message = sold(kitName(kit));
  if (email) {
    // Without a transfer the sale stands all the same, and must not be offered again.
    const transfer = await KitService.transfer(id, email).catch(() => null);
    if (isRefused(transfer)) {
      tellSoldOnly(kitName(kit), transfer);
      return true;
    }
    mixpanelEvent(MixPanelType.KitTransfered, { 'Kit ID': id });
    message = transferred(kitName(kit)) ?? '';
  }
  if (message) AppAlert.show('Success', message);
  return true;
}
