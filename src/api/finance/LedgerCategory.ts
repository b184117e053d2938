import type { Flag } from '#/api/records';

export type LedgerCategory = {
  id: number;
  name: string;
  description?: string | null;
  /** The server's own categories can be neither edited nor deleted. */
  special?: Flag | boolean;
};

/** A category as choosers offer it. Without an id it stands for all of them, or for none in particular. */
export type LedgerCategoryChoice = { id: number | null; name: string };
