import { useRef, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { AppAlert } from '#/core/alerts';
import { BreederActions } from '#/state/breeders/BreederActions';
import type { StatusHost } from './statusHosts';
import { isHerd, type StatusTarget } from './statusTexts';
import { useStatusChange, type Failure } from './useStatusChange';

/** The sale of one breeder or several. Its form stays open, with what was typed, until the server has accepted. */
export function useBreederSale(host: StatusHost, onDone: (target: StatusTarget) => void) {
  const change = useStatusChange();
  const [target, setTarget] = useState<StatusTarget | null>(null);
  const [isSold, setSold] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const isRunning = useRef(false);

  /** Gives whether the server has accepted. */
  async function run(request: () => Promise<Failure | null>): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    setSaving(true);
    const failure = await request();
    isRunning.current = false;
    setSaving(false);
    if (failure) host.tell(failure);
    return !failure;
  }

  function finish(message?: string) {
    if (message && !host.isPlain) AppAlert.show('Success', message);
    setTarget(null);
    if (target) onDone(target);
  }

  const offer = ({ id }: Breeder, email: string) =>
    run(() => change((callbacks) => BreederActions.transferBreeder(id, { email }, callbacks)));

  async function sellOne(breeder: Breeder, email: string | undefined, value: number | string, date: string) {
    const body = { sold: host.sold, value, date };
    const isAccepted = await run(() =>
      change((callbacks) => BreederActions.markAsSoldStatus(breeder.id, body, callbacks)),
    );
    if (!isAccepted) return false;
    if (host.transfersLater) setSold(true);
    else if (!email) finish(`${breeder.name} has been sold.`);
    // Without a transfer the sale stands all the same, and must not be offered again.
    else finish((await offer(breeder, email)) ? `${breeder.name} has been transfered.` : undefined);
    return true;
  }

  async function sellHerd(herd: readonly Breeder[], email: string | undefined, value: number | string) {
    const body = { breeders: herd.map(({ id }) => id), email, value };
    const isAccepted = await run(() =>
      change((callbacks) => BreederActions.markAsSoldStatusMultiple(body, callbacks)),
    );
    if (isAccepted) finish('These Breeders has been marked sold');
    return isAccepted;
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
      afterSave: async (email: string | undefined, price: number | string, date = '') =>
        target !== null &&
        (isHerd(target) ? sellHerd(target, email, price) : sellOne(target, email, price, date)),
      /** While the server is asked, the form stays. */
      closeModal() {
        if (isRunning.current) return;
        if (isSold) finish();
        else setTarget(null);
      },
      /** The breeder is sold, and can now be transferred; only where this is a step of its own. */
      isSold,
      async transfer(email: string) {
        if (target && !isHerd(target) && (await offer(target, email))) finish();
      },
    },
  };
}
