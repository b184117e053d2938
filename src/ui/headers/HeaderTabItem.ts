import type { ReactNode } from 'react';

export type HeaderTabItem = {
  title: string;
  /** Drawn below the strip while this tab is the shown one. */
  screen: ReactNode;
  onPress?: () => void;
  isSelected?: boolean;
};
