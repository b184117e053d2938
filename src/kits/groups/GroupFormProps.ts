import type { ReactNode } from 'react';

/** What the forms that weigh, sell or butcher several kits have in common. */
export type GroupFormProps = {
  title: string;
  /** The words for kit by kit, and for all together. */
  modes: readonly [string, string];
  /** The litter or the cage whose kits they are. */
  subject?: ReactNode;
  isLoading: boolean;
  /** Set when the kits couldn't be loaded. */
  onRetry?: () => void;
  closeModal: () => void;
};
