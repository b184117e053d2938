import { createContext, type ReactNode } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';

export const InsetsContext = createContext<EdgeInsets | null>(null);

/** A browser keeps the page clear of what the device covers, and needn't measure it before the first screen. */
export function SafeArea({ children }: { children: ReactNode }) {
  return children;
}
