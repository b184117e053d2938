import type { ReactNode } from 'react';

// Browsers bring the field in use into view themselves.
export { KeyboardAvoidingView } from 'react-native';

export function KeyboardProvider({ children }: { children: ReactNode }) {
  return children;
}
