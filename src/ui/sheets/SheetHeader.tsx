import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { ModalStyles } from '#/ui/core/ModalStyles';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { WindowContext } from '#/ui/core/WindowContext';

/** A word or, with `icon`, a glyph that the word names to screen readers. */
export type SheetAction = {
  text: string;
  icon?: string;
  /** A chevron stands before the word. */
  isBack?: boolean;
  onPress: () => void;
  isDisabled?: boolean;
};

export const gripHeight = 11;

type SheetHeaderProps = {
  title?: string;
  /** The name of the animal or litter that the sheet is about, below the title. */
  subject?: string | null;
  /** The title starts at the left edge, in place of an action. */
  isTitleLeft?: boolean;
  left?: SheetAction;
  right?: SheetAction;
};

/** The title of a sheet with an action at each side. */
export function SheetHeader({ title, subject, isTitleLeft = false, left, right }: SheetHeaderProps) {
  const headingId = useContext(WindowContext)?.headingId;
  return (
    <View style={[ModalStyles.sheetHeader, styles.header]}>
      {!isTitleLeft && <View style={styles.side}>{left && <Action {...left} />}</View>}
      <View
        accessible={Boolean(title)}
        id={headingId}
        role="heading"
        style={[styles.title, isTitleLeft && styles.titleLeft]}
      >
        <AppText
          fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
          numberOfLines={subject ? 1 : 2}
          style={[styles.titleText, isTitleLeft && styles.titleTextLeft]}
        >
          {title}
        </AppText>
        {!!subject && (
          <AppText numberOfLines={1} style={styles.subject}>
            {subject}
          </AppText>
        )}
      </View>
      <View style={[styles.side, styles.right]}>{right && <Action {...right} />}</View>
    </View>
  );
}

function Action({ text, icon, isBack = false, onPress, isDisabled = false }: SheetAction) {
  return (
    <TouchArea
      accessibilityLabel={text}
      disabled={isDisabled}
      style={[styles.action, isDisabled && styles.disabled]}
      onPress={onPress}
    >
      {isBack && <AppIcon name="chevron-left" size={16} color={blue} />}
      {icon ? (
        <AppIcon name={icon} size={20} color="#727272" />
      ) : (
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} numberOfLines={1} style={styles.word}>
          {text}
        </AppText>
      )}
    </TouchArea>
  );
}

const blue = palette.buckBright;

const styles = StyleSheet.create({
  // It begins at the top of the sheet, behind the grip, so that both have the same corners.
  header: { height: 48 + gripHeight, marginTop: -gripHeight, paddingTop: gripHeight },
  // Equal sides keep the title in the middle; a long one is cut.
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row', minWidth: 84 },
  right: { justifyContent: 'flex-end' },
  title: { flexShrink: 1 },
  titleLeft: { flexGrow: 1, paddingLeft: 16 },
  titleText: { fontSize: 17, lineHeight: 21, textAlign: 'center', color: palette.text },
  titleTextLeft: { textAlign: 'left' },
  subject: {
    fontSize: 14,
    lineHeight: 17,
    color: palette.text,
    textAlign: 'center',
  },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 48,
    minWidth: 44,
    paddingHorizontal: 14,
  },
  word: { fontSize: 17, color: blue },
  disabled: { opacity: 0.5 },
});
