import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { AppWindow, type WindowAnimation } from '#/ui/core/AppWindow';
import { SubjectName } from '#/ui/core/SubjectName';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { useDeviceInsets } from '#/ui/core/WindowContext';
import { FormEntries } from '#/ui/forms/FormEntries';

export type DialogFrameProps = {
  visible: boolean;
  onRequestClose?: () => void;
  afterClose?: () => void;
  /** A tap beside the dialog closes it. */
  autoDismiss?: boolean;
  animationType?: WindowAnimation;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** A fixed title bar is one line high, a growing one as high as its title. */
  header?: 'none' | 'fixed' | 'growing';
  title?: string;
  /** The name of the animal, litter or other record that the dialog is about, where its text doesn't say it. */
  subject?: string | null;
  footer?: ReactNode;
  children?: ReactNode;
};

/**
 * A box in the middle of the dimmed screen. When the user closes it, it hides at once, but it comes back if its owner
 * then renders with `visible` still true.
 */
export function DialogFrame(props: DialogFrameProps) {
  const [isVisible, setVisible] = useDerivedState(props, ({ visible }) => visible);
  const insets = useDeviceInsets();
  const { onRequestClose, autoDismiss = false, header = 'fixed' } = props;

  function close() {
    onRequestClose?.();
    setVisible(false);
  }

  return (
    <AppWindow
      animation={props.animationType}
      label={props.title}
      visible={isVisible}
      afterClose={props.afterClose}
      onBack={close}
      onBackdropPress={autoDismiss ? close : undefined}
    >
      <View
        pointerEvents="box-none"
        style={[styles.screen, { marginTop: insets.top, marginBottom: insets.bottom }]}
      >
        <View
          style={[
            styles.box,
            props.backgroundColor !== undefined && { backgroundColor: props.backgroundColor },
            props.containerStyle,
          ]}
        >
          {header !== 'none' && (
            <View
              accessible
              role="heading"
              style={[
                styles.header,
                Boolean(props.children) && styles.parted,
                header === 'fixed' ? styles.fixed : styles.growing,
              ]}
            >
              <AppText
                fontType={ThemeConstants.HELVETICA_BOLD}
                numberOfLines={header === 'fixed' ? 1 : undefined}
                style={styles.title}
              >
                {props.title}
              </AppText>
            </View>
          )}
          <SubjectName name={props.subject} style={styles.subject} />
          <View style={styles.body}>
            <FormEntries>{props.children}</FormEntries>
          </View>
          {props.footer}
        </View>
      </View>
    </AppWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  box: {
    flexShrink: 1,
    width: '100%',
    // On a tablet a question as wide as the screen is hard to read.
    maxWidth: 500,
    borderRadius: 5,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  header: { justifyContent: 'center', paddingHorizontal: 20 },
  parted: { borderBottomWidth: 1, borderBottomColor: palette.line },
  fixed: { height: 44 },
  growing: { minHeight: 44, paddingVertical: 10 },
  title: { fontSize: 17, color: palette.text, textAlign: 'center' },
  subject: { paddingTop: 14, paddingHorizontal: 20, textAlign: 'center' },
  body: { flexShrink: 1 },
});
