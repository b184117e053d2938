import { useRef, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import type { BreederSale } from '#/api/breeders/statusBodies';
import type { Id } from '#/api/records';
import type { Day } from '#/core/dates/Day';
import { AppAlert } from '#/core/alerts';
import { withRequestOptions } from '#/core/requests/send';
import { tellSoldOnly } from '#/kits/sale/tellSoldOnly';
import { BreederActions } from '#/state/breeders/BreederActions';
import type { StatusHost } from './statusHosts';
import { isHerd, type StatusTarget } from './statusTexts';
import { useStatusChange, type Failure } from './useStatusChange';

type Sale = { email: string | undefined; value: number | string; date?: Day | null };

/** By another device, or by a request whose answer was lost. If the line is still down, the user knows it already. */
async function isSoldByNow({ id }: Breeder) {
  const answer = await withRequestOptions({ isBackground: true }, () => BreederService.getBreeder(id)).catch(
    () => null,
  );
  return Boolean(answer?.data?.sold_at);
}

/**
 * The sale of one breeder or several. Its form stays open, with what was typed, until the server has accepted. `onDone`
 * also hears whether something is left to do, since the records didn't go to the buyer.
 */
export function useBreederSale(
  host: StatusHost,
  onDone: (target: StatusTarget, isUnfinished: boolean) => void,
) {
  const change = useStatusChange();
  const [target, setTarget] = useState<StatusTarget | null>(null);
  const [isSold, setSold] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const isRunning = useRef(false);
  /** Whose sale got no answer: the server may have recorded it all the same. */
  const unanswered = useRef<Id | null>(null);

  /** Gives whether the work was done. */
  async function run(work: () => Promise<boolean>): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    setSaving(true);
    const isDone = await work();
    isRunning.current = false;
    setSaving(false);
    return isDone;
  }

  const offer = ({ id }: Breeder, email: string) =>
    change((callbacks) => BreederActions.transferBreeder(id, { email }, callbacks));

  function isAccepted(failure: Failure | null): boolean {
    if (failure) host.tell(failure);
    return !failure;
  }

  function finish(sold: StatusTarget, isUnfinished = false) {
    setTarget(null);
    onDone(sold, isUnfinished);
  }

  /** Gives "before" for a breeder that was sold already, maybe by somebody else. */
  async function sell(breeder: Breeder, { value, date }: Sale): Promise<'now' | 'before' | null> {
    const { id } = breeder;
    const body: BreederSale = { sold: host.sold, value, date: date === null ? '' : date };
    const failure = await change((callbacks) => BreederActions.markAsSoldStatus(id, body, callbacks));
    if (!failure) return 'now';
    const isOwn = !failure.refusal || unanswered.current === id;
    const isSold = await isSoldByNow(breeder);
    unanswered.current = isOwn && !isSold ? id : null;
    if (isSold && isOwn) return 'now';
    host.tell(failure);
    return isSold ? 'before' : null;
  }

  /** Without a transfer the sale stands all the same, and must not be offered again. */
  async function transferSold(breeder: Breeder, email: string): Promise<boolean> {
    const failure = await offer(breeder, email);
    if (failure) tellSoldOnly(breeder.name, failure.refusal);
    return !failure;
  }

  async function sellOne(breeder: Breeder, sale: Sale) {
    const sold = await sell(breeder, sale);
    if (sold === 'before') {
      // Who knows whether the records are this buyer's.
      if (sale.email) tellSoldOnly(breeder.name, null);
      finish(breeder, Boolean(sale.email));
    }
    if (sold !== 'now') return false;
    if (host.transfersLater) {
      setSold(true);
      return true;
    }
    const isWhole = !sale.email || (await transferSold(breeder, sale.email));
    const outcome = sale.email ? 'transfered' : 'sold';
    if (isWhole) AppAlert.show('Success', `${breeder.name} has been ${outcome}.`);
    finish(breeder, !isWhole);
    return true;
  }

  async function sellTogether(herd: readonly Breeder[], { email, value }: Sale) {
    const body = { breeders: herd.map(({ id }) => id), email, value };
    return isAccepted(await change((callbacks) => BreederActions.markAsSoldStatusMultiple(body, callbacks)));
  }

  async function sellOneByOne(herd: readonly Breeder[], sale: Sale) {
    for (const [index, breeder] of herd.entries()) {
      const sold = await sell(breeder, sale);
      if (!sold) {
        // The form goes on with those that are left.
        setTarget(herd.slice(index));
        if (index > 0) onDone(herd.slice(0, index), true);
        return false;
      }
      if (!sale.email) continue;
      if (sold === 'now') await transferSold(breeder, sale.email);
      // Who knows whether the records are this buyer's.
      else tellSoldOnly(breeder.name, null);
    }
    return true;
  }

  async function sellHerd(herd: readonly Breeder[], sale: Sale) {
    // The request for several has no date.
    const isDone = await (sale.date ? sellOneByOne : sellTogether)(herd, sale);
    if (!isDone) return false;
    AppAlert.show('Success', 'These Breeders has been marked sold');
    finish(herd);
    return true;
  }

  return {
    start(breeders: StatusTarget) {
      setSold(false);
      setTarget(breeders);
    },
    form: {
      visible: target !== null,
      /** The breeder, or the marked ones. */
      kits: target,
      isBreeder: true,
      isSaving,
      /** Resolves with whether the sale is recorded. */
      afterSave: async (email: string | undefined, value: number | string, date?: Day | null) =>
        target !== null &&
        run(() =>
          isHerd(target) ? sellHerd(target, { email, value, date }) : sellOne(target, { email, value, date }),
        ),
      /** While the server is asked, the form stays. */
      closeModal() {
        if (isRunning.current) return;
        if (isSold && target) finish(target);
        else setTarget(null);
      },
      /** The breeder is sold, and can now be transferred; only where this is a step of its own. */
      isSold,
      async transfer(email: string) {
        if (!target || isHerd(target)) return;
        if (await run(async () => isAccepted(await offer(target, email)))) finish(target);
      },
    },
  };
}
