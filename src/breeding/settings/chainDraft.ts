import type { Id } from '#/api/records';
import { applyEdit } from '#/core/records/applyEdit';
import type { Edit } from '#/core/records/Edit';
import type { BreedChain, BreedChainItem, TreatmentChainData } from '#/core/settings/BreedChain';
import type { User } from '#/core/settings/UserSettings';
import type { Account } from '#/state/session/account';
import { breedingChainSetup } from '#/state/session/breedingChainSetup';

import { type ChainKind, chainKinds, kindsOfChains } from './chainKinds';

/** What the user has changed and the server doesn't have yet. It outlives a newer copy of the account. */
export type ChainDraft = {
  /** What was done to the tasks of a chain, by the chain's id. */
  items: Readonly<Record<Id, Edit<Pick<BreedChain, 'items'>>>>;
  chosen: { readonly [Kind in ChainKind]?: Id };
  digest?: { isOn: boolean; day: string };
  /** What was changed in the treatment of the chosen treatment chain. */
  treatment?: Partial<TreatmentChainData>;
};

export const noDraft: ChainDraft = { items: {}, chosen: {} };

const byDays = (one: BreedChainItem, other: BreedChainItem) => Number(one.days) - Number(other.days);

/** The chains of a kind as they would be saved, their tasks in the order in which they fall due. */
export function chainsOf(account: Account, { items }: ChainDraft, kind: ChainKind): BreedChain[] {
  return (account[chainKinds[kind].list] ?? []).map((chain) => {
    const changed = applyEdit(chain, items[chain.id] ?? { from: {}, to: {} });
    return { ...changed, items: [...changed.items].sort(byDays) };
  });
}

/** The chain that new breedings, litters or treatments start with. */
export function chosenChain(account: Account, draft: ChainDraft, kind: ChainKind): BreedChain | undefined {
  const chains = chainsOf(account, draft, kind);
  const find = (id: Id | null | undefined) => chains.find((chain) => String(chain.id) === String(id));
  return find(draft.chosen[kind]) ?? find(account.user[chainKinds[kind].active]) ?? chains[0];
}

export function digestOf({ user }: Account, { digest }: ChainDraft) {
  const day = String(user.digest_day ?? -1);
  return digest ?? { isOn: Number(day) > -1, day };
}

const emptyTreatment: TreatmentChainData = {
  name: '',
  schedule_value: '',
  schedule_type: '',
  medication: '',
  type: '',
  withdrawal_value: '',
  withdrawal_type: '',
  method: '',
  dosage_value: '',
  dosage_type: '',
  weight_value: '',
  weight_type: '',
};

/** The treatment of a chain, every member of it a text. */
export function treatmentOf(chain: BreedChain | undefined, draft: ChainDraft): TreatmentChainData {
  const texts = Object.entries(chain?.data ?? {}).map(([name, value]) => [name, String(value ?? '')]);
  return { ...emptyTreatment, ...Object.fromEntries(texts), ...draft.treatment };
}

/** All chains in the form in which a save of the account takes them. */
export const chainMap = (account: Account, draft: ChainDraft) =>
  breedingChainSetup(kindsOfChains.flatMap((kind) => chainsOf(account, draft, kind)));

/** What a save changes in the account. */
export function savedMembers(account: Account, draft: ChainDraft): Partial<User> {
  const { isOn, day } = digestOf(account, draft);
  const active = kindsOfChains.map((kind) => [
    chainKinds[kind].active,
    chosenChain(account, draft, kind)?.id ?? null,
  ]);
  return {
    breedchains: chainMap(account, draft),
    digest_day: isOn ? day : -1,
    ...(Object.fromEntries(active) as Pick<User, (typeof chainKinds)[ChainKind]['active']>),
  };
}
