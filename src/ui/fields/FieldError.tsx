import { createContext, type RefObject, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';

/** How a form scrolls to a message. */
export const RevealContext = createContext<((message: RefObject<View | null>) => void) | null>(null);

/** The message below a field that is wrong. The form scrolls to the first one, which may be out of sight. */
export function FieldError({ text }: { text: string }) {
  const message = useRef<View>(null);
  const reveal = useContext(RevealContext);
  const onAppear = useEffectEvent(() => reveal?.(message));
  useEffect(() => onAppear(), []);
  return (
    <View ref={message} collapsable={false}>
      <AppText style={styles.text}>{text}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 4, fontSize: 12, color: palette.danger },
});
