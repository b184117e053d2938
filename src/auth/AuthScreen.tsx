/*
 * Lays out the frame that the login, sign-up and forgotten-password forms share: a way back, a
 * heading and a card for the boxes, all in one scroll area. It decides nothing about the form
 * itself; the caller passes the boxes as children and says what going back means.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { useInsets } from '#/ui/core/useInsets';
import { KeyboardScroll } from '#/ui/forms/KeyboardScroll';
import { StartPicture } from './StartPicture';

type AuthScreenProps = {
  caption: string;
  /**
   * Each line is also its React key, so the two must differ.
   */
  title: [first: string, second: string];
  /**
   * Left out, it takes no room; an empty string would still add an empty line and its gap.
   */
  text?: string;
  onBack: () => void;
  children: ReactNode;
};

/** A form on the way into an account: what it is about over the start picture, its boxes on a card. */
export function AuthScreen({ caption, title, text, onBack, children }: AuthScreenProps) {
  const insets = useInsets();
  const { width, height } = useWindowDimensions();
  // The insets are added to the padding inside the scroll area: with 47 at the top, the content
  // starts at 55. From a width of 700 on, the heading moves down with the height, 80 instead of 20
  // in a window 1000 high. `accessible` joins both title lines into one heading for screen
  // readers.
  return (
    <StartPicture>
      <KeyboardScroll
        isUnguarded
        contentContainerStyle={[
          styles.content,
          { paddingTop: insets.top + 8, paddingBottom: insets.bottom + 24 },
        ]}
      >
        <TouchArea style={styles.back} onPress={onBack}>
          <AppIcon color={palette.white} name="chevron-left" size={18} />
          <AppText style={styles.backText}>Back</AppText>
        </TouchArea>
        <View style={[styles.head, width >= 700 && { marginTop: height * 0.08 }]}>
          <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.caption}>
            {caption}
          </AppText>
          <View accessible role="heading">
            {title.map((line) => (
              <AppText key={line} fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.title}>
                {line}
              </AppText>
            ))}
          </View>
          {text !== undefined && <AppText style={styles.text}>{text}</AppText>}
        </View>
        {/* Browsers offer to keep the password of what they know as a form. */}
        <View role="form" style={styles.card}>
          {children}
        </View>
      </KeyboardScroll>
    </StartPicture>
  );
}

/**
 * `width` and `maxWidth` belong together: the form fills a phone, but stays a centred column of
 * 480 on anything wider.
 */
const styles = StyleSheet.create({
  content: { alignSelf: 'center', width: '100%', maxWidth: 480, paddingHorizontal: 16 },
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    height: 44,
    paddingRight: 16,
  },
  backText: { fontSize: 17, color: palette.white },
  head: { gap: 8, marginTop: 20, marginBottom: 24 },
  caption: { fontSize: 13, letterSpacing: 1.2, color: palette.white },
  title: { fontSize: 28, lineHeight: 34, color: palette.white },
  text: { fontSize: 15, lineHeight: 21, color: palette.white },
  card: {
    gap: 14,
    padding: 20,
    borderRadius: 20,
    backgroundColor: palette.white,
    boxShadow: '0 10px 30px rgba(0, 40, 20, 0.25)',
  },
});
