import { useEffect, useRef, useState } from 'react';

import type { Id } from '#/api/records';
import { type SavedSettings, SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useSave } from '#/core/hooks/useSave';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import type { BreedChain, BreedChainItem } from '#/core/settings/BreedChain';
import { readSettings } from '#/core/settings/currentSettings';
import { type Account, withUser } from '#/state/session/account';
import { saveAccount } from '#/state/session/saveAccount';

import { type ChainDraft, chainMap, chosenChain, chainsOf, noDraft, savedMembers } from './chainDraft';
import { type ChainKind, chainKinds } from './chainKinds';

type Saved = Partial<SavedSettings> & { chain?: BreedChain };

/** The account's chains and digest as the user changes them. Nothing can be changed before the device has told them. */
export function useScheduleSettings(onSaved: (account: Account, answer: Saved | null) => void) {
  const [account, setAccount] = useState<Account | null>(null);
  const [draft, setDraft] = useState<ChainDraft>(noDraft);
  const change = (members: Partial<ChainDraft>) => setDraft((before) => ({ ...before, ...members }));
  const sending = useRef<Promise<unknown>>(Promise.resolve());
  const accepted = useRef<ChainDraft['items']>(null);

  async function read() {
    const known = withUser(await readSettings());
    if (!known) return;
    setAccount(known);
    // What the server has accepted comes back with its own ids.
    setDraft((before) => (before.items === accepted.current ? { ...before, items: noDraft.items } : before));
  }
  useEffect(() => void read(), []);
  useAppEvent(EventSubscription.ScheduleSettingsEvent, () => void read());

  const { save: send, isSaving } = useSave<Account, Saved>({
    async request(current) {
      await sending.current;
      const chain = draft.treatment && chosenChain(current, draft, 'treatment');
      if (chain && draft.treatment) {
        const { id, name } = chain;
        const answer = await SettingsService.updateChainTreatment(id, { name, data: draft.treatment });
        if (isRefused(answer)) return answer;
      }
      return saveAccount(savedMembers(current, draft));
    },
    isAccepted: (answer) => Boolean(answer?.success),
    async after(answer, current) {
      AppAlert.show('Success', 'Settings save successfully');
      onSaved(withUser(await readSettings()) ?? current, answer);
    },
  });
  const save = () => {
    if (account) void send(account);
  };
  useAppEvent(EventSubscription.ScheduleSettings, save);

  /** A changed task is saved at once, and with it all that is new in the chains. */
  async function sendItems(current: Account, items: ChainDraft['items']) {
    try {
      const answer = await saveAccount({ breedchains: chainMap(current, { ...draft, items }) });
      if (isRefused(answer)) return alertRefusal(answer);
      accepted.current = items;
      AppEventBus.publish(EventSubscription.SettingsEvent, { isRefresh: true });
    } catch {
      // The user has been told by the client, and the next save sends the task again.
    }
  }

  function changeItems(kind: ChainKind, chainId: Id, next: (items: BreedChainItem[]) => BreedChainItem[]) {
    const chain = account && chainsOf(account, draft, kind).find(({ id }) => id === chainId);
    if (!chain) return null;
    const items = { ...draft.items, [chainId]: next(chain.items) };
    change({ items });
    return items;
  }

  return {
    account,
    draft,
    isSaving,
    save,
    change,
    choose: (kind: ChainKind, { id }: BreedChain) =>
      change({
        chosen: { ...draft.chosen, [kind]: id },
        ...(kind === 'treatment' && { treatment: undefined }),
      }),
    /** The list has it at once; the account brings it with its next copy. */
    addChain(kind: ChainKind, chain: BreedChain) {
      const { list } = chainKinds[kind];
      setAccount((before) => before && { ...before, [list]: [...(before[list] ?? []), chain] });
    },
    addItem: (kind: ChainKind, chainId: Id, item: BreedChainItem) =>
      changeItems(kind, chainId, (items) => [...items, item]),
    editItem(kind: ChainKind, chainId: Id, item: BreedChainItem) {
      const items = changeItems(kind, chainId, (before) =>
        before.map((one) => (one.id === item.id ? item : one)),
      );
      if (items && account) sending.current = sending.current.then(() => sendItems(account, items));
    },
    removeItem: (kind: ChainKind, chainId: Id, item: BreedChainItem) =>
      changeItems(kind, chainId, (items) => items.filter(({ id }) => id !== item.id)),
  };
}
