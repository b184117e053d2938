import { useEffect, useRef, useState } from 'react';

import type { Id } from '#/api/records';
import { type SavedSettings, SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useSave } from '#/core/hooks/useSave';
import { useUnsaved } from '#/core/hooks/useUnsaved';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { sameJson } from '#/core/sameJson';
import type { BreedChain, BreedChainItem, TreatmentChainData } from '#/core/settings/BreedChain';
import { readSettings } from '#/core/settings/currentSettings';
import type { UserSettings } from '#/core/settings/UserSettings';
import { type Account, withUser } from '#/state/session/account';
import { saveAccount } from '#/state/session/saveAccount';
import { checkMedication, readMedication } from '#/ui/fields/medicationFigures';

import {
  type ChainDraft,
  chainMap,
  chosenChain,
  chainsOf,
  noDraft,
  savedMembers,
  treatmentOf,
} from './chainDraft';
import { type ChainKind, chainKinds } from './chainKinds';

type Saved = Partial<SavedSettings> & { chain?: BreedChain };

const treatmentChains = {
  ask: () => SettingsService.getSettings(),
  pageOf: ({ treatment_chains }: UserSettings) => ({ data: treatment_chains }),
};

type ItemEdits = ChainDraft['items'];

/** What was changed after a save had been sent. */
const since = (sent: ItemEdits, edits: ItemEdits): ItemEdits =>
  Object.fromEntries(
    Object.entries(edits).map(([id, { from, to }]) => [id, { from: sent[id]?.to ?? from, to }]),
  );

/** The account's chains and digest as the user changes them. Nothing can be changed before the device has told them. */
export function useScheduleSettings(onSaved: (account: Account, answer: Saved | null) => void) {
  const [account, setAccount] = useState<Account | null>(null);
  const [draft, setDraft] = useState<ChainDraft>(noDraft);
  const change = (members: Partial<ChainDraft>) => setDraft((before) => ({ ...before, ...members }));
  useUnsaved(Object.values(draft.items).some(({ from, to }) => !sameJson(from, to)));
  /** Resolves with what the last of the changed tasks has brought to the server. */
  const sending = useRef<Promise<ItemEdits>>(Promise.resolve({}));
  const waiting = useRef(0);

  async function read() {
    const known = withUser(await readSettings());
    if (known) setAccount(known);
  }
  useEffect(() => void read(), []);
  useAppEvent(EventSubscription.ScheduleSettingsEvent, () => void read());

  const { save: send, isSaving } = useSave<Account, Saved>({
    check: () => checkMedication(draft.treatment ?? {}),
    async request(current) {
      await sending.current;
      const chain = draft.treatment && chosenChain(current, draft, 'treatment');
      const answer = chain && (await saveTreatment(chain.id));
      if (answer && isRefused(answer)) return answer;
      return saveAccount((newest) => savedMembers(newest, draft));
    },
    isAccepted: (answer) => Boolean(answer?.success),
    async after(answer, current) {
      AppAlert.show('Success', 'Settings save successfully');
      onSaved(withUser(await readSettings()) ?? current, answer);
    },
  });
  const saveTreatment = (chainId: BreedChain['id']) =>
    readModifyWrite(
      {
        record: 'account',
        ask: () => findListed(chainId, treatmentChains, [undefined]),
        send: (body: { name: string; data: TreatmentChainData }) =>
          SettingsService.updateChainTreatment(chainId, body),
      },
      (newest) => ({ name: newest.name, data: readMedication(treatmentOf(newest, draft)) }),
    );

  const save = () => {
    if (account) void send(account);
  };
  useAppEvent(EventSubscription.ScheduleSettings, save);

  /** A changed task is saved at once, and with it all that is new in the chains. */
  async function sendItems(items: ItemEdits): Promise<ItemEdits> {
    try {
      const answer = await saveAccount((newest) => ({ breedchains: chainMap(newest, { ...draft, items }) }));
      if (isRefused(answer)) {
        alertRefusal(answer);
        return {};
      }
      // The account holds them now, and brings them back with the server's own ids.
      await read();
      setDraft((before) => ({ ...before, items: since(items, before.items) }));
      AppEventBus.publish(EventSubscription.SettingsEvent, { isRefresh: true });
      return items;
    } catch {
      // The user has been told by the client, and the next save sends the task again.
      return {};
    }
  }

  function changeItems(kind: ChainKind, chainId: Id, next: (items: BreedChainItem[]) => BreedChainItem[]) {
    const chain = account && chainsOf(account, draft, kind).find(({ id }) => id === chainId);
    if (!chain) return null;
    const stored = account[chainKinds[kind].list]?.find(({ id }) => id === chainId);
    const edit = { from: { items: stored?.items }, to: { items: next(chain.items) } };
    const items = { ...draft.items, [chainId]: edit };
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
      if (!items) return;
      // A change that was made while the one before is on its way begins with what that one leaves.
      const isNext = waiting.current > 0;
      waiting.current += 1;
      sending.current = sending.current
        .then((sent) => sendItems(isNext ? since(sent, items) : items))
        .finally(() => (waiting.current -= 1));
    },
    removeItem: (kind: ChainKind, chainId: Id, item: BreedChainItem) =>
      changeItems(kind, chainId, (items) => items.filter(({ id }) => id !== item.id)),
  };
}
