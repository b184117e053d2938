/*
 * Turns a fixed set of named actions into the buttons of a HeaderFrame. The left action is drawn
 * as an icon or as the word "Cancel", and its press ends in pressLeft, for back by way of the
 * question about unsaved entries. Each right action passes through RightAction and drawingOf,
 * which try an icon, then a word, then the dots, and draw nothing if none fits. The badge is no
 * part of a button: it is laid over the right group and takes its number from the first right
 * action.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { LeftActionType, RightActionType } from '#/core/enums/headerActions';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { palette } from '#/ui/core/palette';
import { HeaderButton } from './HeaderButton';
import { HeaderFrame } from './HeaderFrame';

export type HeaderAction = {
  type: RightActionType;
  onPress?: () => void;
  isDisabled?: boolean;
  /**
   * Read only from the first right action, and only if that is a notification.
   */
  notificationCount?: number;
};

type HeaderProps = {
  title?: string;
  navigation?: { goBack(): void };
  leftAction?: LeftActionType;
  /**
   * Runs before going back if the action is back, but replaces going back if it is close.
   */
  leftOnPress?: () => void;
  rightActions?: HeaderAction[];
  style?: StyleProp<ViewStyle>;
};

/**
 * A left action that is missing here gets no button, apart from cancel, which is drawn as text.
 */
const leftGlyphs: Partial<Record<LeftActionType, string>> = {
  [LeftActionType.back]: 'chevron-left',
  [LeftActionType.close]: 'times',
  [LeftActionType.menu]: 'bell',
};

/**
 * Looked up before the words, so a type listed in both would show its icon.
 */
const rightGlyphs: Partial<Record<RightActionType, string>> = {
  [RightActionType.archive]: 'archive',
  [RightActionType.calender]: 'calendar-alt',
  [RightActionType.filter]: 'filter',
  [RightActionType.menu]: 'ellipsis-v',
  [RightActionType.notification]: 'flag',
  [RightActionType.sort]: 'sort-amount-down',
  [RightActionType.check]: 'check',
  [RightActionType.print]: 'print',
};

/**
 * These show the enum's own value as their text, so a changed value also changes what the user
 * reads.
 */
const words: RightActionType[] = [
  RightActionType.done,
  RightActionType.save,
  RightActionType.reset,
  RightActionType.apply,
  RightActionType.next,
];

/** The header of forms, pickers and the older screens: its actions come from a fixed set. */
export function Header({
  title,
  navigation,
  leftAction = LeftActionType.back,
  leftOnPress,
  rightActions = [],
  style,
}: HeaderProps) {
  const entries = useUnsavedChanges();

  function pressLeft() {
    leftOnPress?.();
    // With a handler, close leaves everything to it, while back still calls goBack afterwards. A
    // handler for back that went back by itself would therefore go back twice.
    const goesBack = leftAction === LeftActionType.close ? !leftOnPress : leftAction === LeftActionType.back;
    if (goesBack) navigation?.goBack();
  }

  const glyph = leftGlyphs[leftAction];
  const [first] = rightActions;
  // Undefined and 0 both hide the badge, and an empty list of actions gives undefined.
  const count = first?.type === RightActionType.notification ? first.notificationCount : undefined;
  return (
    <HeaderFrame
      adjustSpacing
      colors={[palette.accent, palette.band, palette.band]}
      locations={[0, 0.7, 0.9]}
      style={style}
      title={title}
      left={
        (glyph || leftAction === LeftActionType.cancel) && (
          <HeaderButton
            label={leftAction}
            // Only the way back asks about unsaved entries: "Cancel" and the cross are pressed to discard them.
            onPress={leftAction === LeftActionType.back ? () => entries.leave(pressLeft) : pressLeft}
          >
            {glyph ? <Glyph name={glyph} /> : <AppText style={HeaderStyles.actionText}>Cancel</AppText>}
          </HeaderButton>
        )
      }
      right={
        <>
          {rightActions.map((action, index) => (
            <RightAction key={index} {...action} />
          ))}
          {Boolean(count) && (
            <View pointerEvents="none" style={HeaderStyles.countPanel}>
              <AppText style={HeaderStyles.countText}>{count}</AppText>
            </View>
          )}
        </>
      }
    />
  );
}

function Glyph({ name }: { name: string }) {
  return <AppIcon name={name} size={20} color={palette.white} />;
}

/**
 * Draws one right action. Its type doubles as the accessible name, without which a bare icon would
 * have none.
 */
function RightAction({ type, onPress, isDisabled }: HeaderAction) {
  // The spinner stands outside a HeaderButton, so onPress and isDisabled have no effect on it.
  if (type === RightActionType.progress) {
    return (
      <View style={styles.spinner}>
        <ProgressIndicator color={palette.white} size="small" />
      </View>
    );
  }
  const drawing = drawingOf(type);
  // Returning before the button is made keeps an unknown type from leaving an empty touch area in
  // the header.
  if (!drawing) return null;
  return (
    <HeaderButton isDisabled={isDisabled} label={type} onPress={onPress}>
      <View style={isDisabled && HeaderStyles.disabled}>{drawing}</View>
    </HeaderButton>
  );
}

function drawingOf(type: RightActionType): ReactNode {
  const glyph = rightGlyphs[type];
  if (glyph) return <Glyph name={glyph} />;
  if (words.includes(type)) return <AppText style={HeaderStyles.actionText}>{type}</AppText>;
  if (type === RightActionType.newMenu) return <AppText style={HeaderStyles.newMenuStyle}>...</AppText>;
  return null;
}

const styles = StyleSheet.create({ spinner: { width: 48 } });
