import type { Kit } from '#/api/kits/Kit';
import type { Id } from '#/api/records';
import type { Answer } from '#/core/requests/Answer';

/** The kits of a litter or a cage, as the forms that weigh, sell or butcher them take them. */
export type KitGroup = {
  /** The litter or cage: some forms let the user pick another one. */
  groupId: Id;
  kits: readonly Kit[];
  /** Asks the server who is in it now. */
  askKits: () => Promise<Answer<Kit[]>>;
  /** Shows them in place of those that the form had. */
  showKits: (kits: Kit[]) => void;
};
