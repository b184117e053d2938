/*
 * Draws the buttons that appear when a row is swiped aside. `SwipeActionButton` lays out the two
 * groups and hands each action to `SwipeButton`, which finds its icon and colour in `looks` by
 * type. An action of type Progress takes another path: it shows a spinner and its own title, and
 * ignores presses. No state is kept here, so what is shown follows the lists passed in.
 */
import { StyleSheet, View } from 'react-native';

import { SwipeActionType } from '#/core/enums/recordActions';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

export type SwipeAction = {
  type: SwipeActionType;
  onPress?: () => void;
  /** In place of the usual colour. Only Edit, Delete, Done and UnDone take one. */
  color?: string;
  /**
   * Fades the button as well as blocking it.
   */
  disabled?: boolean;
  /** The label and the colour of a button that shows progress. */
  progressTitle?: string;
  /**
   * Used for the Progress type alone; `palette.primary` if left out.
   */
  progressBackground?: string;
};

type SwipeActionButtonProps = { leftActions?: readonly SwipeAction[]; rightActions?: readonly SwipeAction[] };

/**
 * A type without an entry still gets a button, but one with a label and no badge. Progress has
 * none because a spinner takes the place of its icon. `takesColor` decides whether the colour of
 * an action counts: '#ff0000' turns Edit red, while Archive stays as it is here.
 */
const looks: Partial<Record<SwipeActionType, { icon: string; color: string; takesColor?: true }>> = {
  [SwipeActionType.Edit]: { icon: 'pencil-alt', color: palette.edit, takesColor: true },
  [SwipeActionType.Delete]: { icon: 'trash-alt', color: palette.remove, takesColor: true },
  [SwipeActionType.Done]: { icon: 'check', color: palette.primary, takesColor: true },
  [SwipeActionType.UnDone]: { icon: 'times', color: palette.primary, takesColor: true },
  [SwipeActionType.UnCull]: { icon: 'cut', color: '#dd8d0f' },
  [SwipeActionType.UnArchive]: { icon: 'expand', color: palette.archived },
  [SwipeActionType.UnSold]: { icon: 'expand', color: palette.primary },
  [SwipeActionType.UndoDied]: { icon: 'heart', color: palette.danger },
  [SwipeActionType.Archive]: { icon: 'archive', color: palette.archived },
  [SwipeActionType.Copy]: { icon: 'copy', color: palette.fainter },
  [SwipeActionType.Print]: { icon: 'print', color: palette.primary },
  [SwipeActionType.UndoMissed]: { icon: 'expand', color: palette.archived },
  [SwipeActionType.UndoButcher]: { icon: 'utensils', color: palette.loss },
  [SwipeActionType.Download]: { icon: 'archive', color: palette.archived },
};

/** What lies behind a row that can be swiped aside: a group of actions at each end. */
export function SwipeActionButton({ leftActions, rightActions }: SwipeActionButtonProps) {
  // Both groups are drawn even when their list is missing. The empty left one keeps the right one
  // at its end, since `space-between` would put a single group at the start.
  return (
    <View style={styles.strip}>
      <View style={styles.group}>
        {leftActions?.map((action, index) => (
          <SwipeButton key={index} {...action} side="left" />
        ))}
      </View>
      <View style={styles.group}>
        {rightActions?.map((action, index) => (
          <SwipeButton key={index} {...action} side="right" />
        ))}
      </View>
    </View>
  );
}

function SwipeButton({
  type,
  onPress,
  color,
  disabled = false,
  progressTitle,
  progressBackground = palette.primary,
  side,
}: SwipeAction & { side: 'left' | 'right' }) {
  // A button in progress is blocked like a disabled one but keeps its full opacity, as only
  // `disabled` fades it.
  const isInProgress = type === SwipeActionType.Progress;
  const look = looks[type];
  // The value of the type doubles as the visible text. A Progress action without a title has no
  // label at all, hence the optional `trim` above the icon.
  const label = isInProgress ? progressTitle : type;
  return (
    <TouchArea
      accessibilityLabel={label?.trim()}
      aria-busy={isInProgress}
      disabled={disabled || isInProgress}
      style={[styles.button, styles[side], disabled && styles.disabled]}
      onPress={onPress}
    >
      {isInProgress ? (
        <View style={[styles.progress, { backgroundColor: progressBackground }]}>
          <ProgressIndicator color={palette.white} size="small" />
        </View>
      ) : (
        look && (
          <IconBadge
            color={(look.takesColor && color) || look.color}
            icon={look.icon}
            iconSize={18}
            size={32}
          />
        )
      )}
      <AppText numberOfLines={1} style={styles.label}>
        {label}
      </AppText>
    </TouchArea>
  );
}

/**
 * The progress box has the 32 points of a badge, so labels in a group stay level when one action
 * turns into a spinner.
 */
const styles = StyleSheet.create({
  strip: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 10,
    paddingHorizontal: 10,
  },
  group: { flexDirection: 'row', alignItems: 'center', height: '100%' },
  button: { alignItems: 'center' },
  // `SwipeRow` opens 45 points for each button.
  left: { minWidth: 45 },
  right: { marginRight: 15 },
  disabled: { opacity: 0.4 },
  progress: { width: 32, height: 32 },
  label: { marginTop: 5, fontSize: 10, color: palette.text },
});
