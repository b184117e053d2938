import type { Id } from '#/api/records';

/** The breeder or kit whose pedigree a screen shows. */
export type PedigreeSubject = {
  id: Id;
  isKit: boolean;
  /** Names its public page. */
  token?: string | null;
  title?: string;
  /** The pedigree is a tab of the breeder's profile, not a screen of its own. */
  isTab: boolean;
  /** Brings the screen that opened the pedigree up to date. */
  afterSave?: () => void;
};
