import { Keyboard, StyleSheet, View } from 'react-native';

import { AppText } from '../core/AppText';
import { ThemeConstants } from '../core/ThemeConstants';
import { TouchArea } from '../core/TouchArea';
import { type FooterButton, footerLooks, type FooterVariant } from './footerLooks';

type DialogFooterProps = { buttons: FooterButton[]; variant?: FooterVariant };

/** One to three text buttons along the foot of a dialog. What closes the dialog is up to them. */
export function DialogFooter({ buttons, variant }: DialogFooterProps) {
  return (
    <View style={styles.footer}>
      {footerLooks(buttons, variant).map(({ color, isBold }, index) => {
        const { title, onPress, isDisabled = false } = buttons[index] ?? { title: '' };
        return (
          <TouchArea
            key={index}
            accessibilityLabel={title}
            activeOpacity={0.3}
            disabled={isDisabled}
            style={[styles.button, index > 0 && styles.parted]}
            onPress={() => {
              Keyboard.dismiss();
              onPress?.();
            }}
          >
            <AppText
              fontType={isBold ? ThemeConstants.HELVETICA_BOLD : undefined}
              numberOfLines={2}
              style={[styles.label, { color }, isDisabled && styles.disabled]}
            >
              {title}
            </AppText>
          </TouchArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    height: 48,
    borderTopWidth: 1,
    borderTopColor: ThemeConstants.DIVIDER_COLOR,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  parted: { borderLeftWidth: 1, borderLeftColor: ThemeConstants.DIVIDER_COLOR },
  label: { fontSize: 15, textAlign: 'center' },
  disabled: { opacity: 0.6 },
});
