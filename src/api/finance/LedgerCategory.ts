import type { Flag } from '#/api/records';

export type LedgerCategory = {
  id: number;
  name: string;
  description?: string | null;
  /** The server's own categories can be neither edited nor deleted. */
  special?: Flag | boolean;
};
