/*
 * Draws an info glyph that opens a bottom sheet with a text about a field. Whether the sheet is
 * open is state of this component alone, so several on one screen open independently and the
 * parent isn't told. The glyph sets that state; "Done" and the sheet's own ways of closing clear
 * it through the same function.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { InfoIcon } from '#/images/icons/InfoIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { BottomSheet } from './BottomSheet';

type FieldHelpProps = {
  /**
   * Heads the sheet and names the glyph to screen readers: "Cage" gives "About Cage", and without
   * a title it is "About this field".
   */
  title?: string;
  text?: string;
  /**
   * Off unless asked for, whereas `BottomSheet` by itself draws the bar by default.
   */
  grabBar?: boolean;
  /** Where the glyph stands. */
  style?: StyleProp<ViewStyle>;
  /** Whatever follows the text, such as a link. */
  children?: ReactNode;
};

/** The small "i" of a field, and the sheet that explains the field. */
export function FieldHelp({ title, text, grabBar = false, style, children }: FieldHelpProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <TouchArea
        accessibilityLabel={title ? `About ${title}` : 'About this field'}
        style={style}
        onPress={() => setOpen(true)}
      >
        <InfoIcon size={19} color="#333a3d50" />
      </TouchArea>
      <BottomSheet
        animation="fade"
        grabBar={grabBar}
        right={{ text: 'Done', onPress: close }}
        style={styles.sheet}
        title={title}
        visible={isOpen}
        onClose={close}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.text}>
            {text}
          </AppText>
          {children}
        </ScrollView>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: palette.white },
  content: { padding: 16, paddingBottom: 20 },
  text: { fontSize: 15, lineHeight: 19, letterSpacing: 0.36, color: palette.text },
});
