import { type Ref, useContext, useEffect, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';

import { isAndroid } from '#/platform/device';

import { WindowContext } from './WindowContext';

/**
 * The `ref` and `autoFocus` of a text input. Android opens no keyboard for an input that is focused before its sheet
 * or dialog is on the screen, so there the focus comes a moment later.
 */
export function useFieldFocus(autoFocus = false, ref?: Ref<TextInput | null>) {
  const input = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);
  const isInWindow = useContext(WindowContext) !== null;
  const isLate = autoFocus && isAndroid && isInWindow;
  useEffect(() => {
    if (!isLate) return;
    const timer = setTimeout(() => input.current?.focus(), 200);
    return () => clearTimeout(timer);
  }, [isLate]);
  return { ref: input, autoFocus: autoFocus && !isLate };
}
