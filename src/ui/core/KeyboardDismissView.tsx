import type { ReactElement } from 'react';
import { Keyboard, TouchableWithoutFeedback } from 'react-native';

import { isBrowser } from '#/platform/device';

/** Closes the keyboard when its child is tapped where no control takes the tap. */
export function KeyboardDismissView({ children }: { children: ReactElement }) {
  // A browser leaves a field by itself, and hands on even the clicks that a field has taken.
  if (isBrowser) return children;
  return (
    <TouchableWithoutFeedback accessible={false} onPress={Keyboard.dismiss}>
      {children}
    </TouchableWithoutFeedback>
  );
}
