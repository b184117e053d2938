import type { ReactElement } from 'react';
import { Keyboard, TouchableWithoutFeedback } from 'react-native';

import { isBrowser } from '#/platform/device';

/** Closes the keyboard when its child is tapped where no control takes the tap. */
export function KeyboardDismissView({ children }: { children: ReactElement }) {
  // A browser does this by itself, and would call `onPress` even for a click into a field.
  if (isBrowser) return children;
  return (
    <TouchableWithoutFeedback accessible={false} onPress={Keyboard.dismiss}>
      {children}
    </TouchableWithoutFeedback>
  );
}
