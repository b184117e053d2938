/*
 * Draws a pill with a badge and a label for one action on a record. The action type decides
 * everything visible: its value is the text, and `looks` gives the icon and the colour that pill
 * and badge share. The Empty type leaves that path early and yields a bare view of the same share,
 * which keeps the other buttons of a row in their columns.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ActionButtonType } from '#/core/enums/buttons';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea, type TouchAreaProps } from '#/ui/core/TouchArea';
import { IconBadge } from './IconBadge';

/**
 * Other touch props, such as `disabled`, pass through to the touch area. `onPress` is declared
 * anew without arguments.
 */
type ActionButtonProps = Omit<TouchAreaProps, 'children' | 'onPress'> & {
  actionType: ActionButtonType;
  onPress?: () => void;
  numberOfLines?: number;
};

/**
 * A type missing here gets no badge and no background, which leaves a white label alone, so a new
 * action needs an entry. Empty needs none, as it returns before the lookup.
 */
const looks: Partial<Record<ActionButtonType, { icon: string; color: string }>> = {
  [ActionButtonType.Breed]: { icon: 'venus-mars', color: palette.info },
  [ActionButtonType.Breeder]: { icon: 'venus-mars', color: palette.info },
  [ActionButtonType.Birth]: { icon: 'birthday-cake', color: palette.primary },
  [ActionButtonType.CageCard]: { icon: 'list-alt', color: palette.cageCard },
  [ActionButtonType.Pedigree]: { icon: 'share-alt', color: palette.cageCard },
  [ActionButtonType.Butcher]: { icon: 'utensils', color: palette.loss },
  [ActionButtonType.UndoButcher]: { icon: 'utensils', color: palette.unsexed },
  [ActionButtonType.Died]: { icon: 'heart', color: palette.danger },
  [ActionButtonType.UndoDied]: { icon: 'heart', color: palette.undone },
  [ActionButtonType.Weigh]: { icon: 'balance-scale', color: palette.warning },
  [ActionButtonType.Foster]: { icon: 'copy', color: palette.warning },
  [ActionButtonType.Sold]: { icon: 'dollar-sign', color: palette.primary },
  [ActionButtonType.UnSold]: { icon: 'dollar-sign', color: palette.unsexed },
  [ActionButtonType.UndoSold]: { icon: 'dollar-sign', color: palette.unsexed },
  [ActionButtonType.Archive]: { icon: 'archive', color: palette.archived },
  [ActionButtonType.Unarchive]: { icon: 'expand', color: palette.archived },
  [ActionButtonType.Cull]: { icon: 'cut', color: palette.unsexed },
  [ActionButtonType.Uncull]: { icon: 'expand', color: palette.unsexed },
  [ActionButtonType.Delete]: { icon: 'trash-alt', color: palette.remove },
  [ActionButtonType.ViewAsBreeder]: { icon: 'eye', color: palette.unsexed },
  [ActionButtonType.AddFacebook]: { icon: 'facebook-f', color: '#4563A7' },
  [ActionButtonType.AddGoogle]: { icon: 'google-plus-g', color: '#E15541' },
  [ActionButtonType.AddApple]: { icon: 'apple', color: palette.black },
};

/** A coloured pill for one action on a record, in rows of equal shares. */
export function ActionButton({ actionType, onPress, numberOfLines, style, ...touch }: ActionButtonProps) {
  // Read before the early return, because hooks have to run in the same order on each render even
  // if the type changes to Empty. The width sets the size of the label: 11 at 320 points or less,
  // 14 from there on.
  const { width } = useWindowDimensions();
  // An empty button only fills its place in the row.
  if (actionType === ActionButtonType.Empty) return <View style={[styles.share, style]} />;

  const look = looks[actionType];
  // `touch` is spread first so that the style and the press handler set here win. The wrapper
  // drops the press event, so a handler with optional parameters does not receive it by accident.
  return (
    <TouchArea {...touch} style={[styles.share, style]} onPress={() => onPress?.()}>
      <View style={[styles.pill, { backgroundColor: look?.color }]}>
        {look && <IconBadge hasShadow icon={look.icon} color={look.color} />}
        <AppText numberOfLines={numberOfLines} style={[styles.label, { fontSize: width <= 320 ? 11 : 14 }]}>
          {actionType}
        </AppText>
      </View>
    </TouchArea>
  );
}

/**
 * The fixed line height keeps the pill equally high at both font sizes.
 */
const styles = StyleSheet.create({
  share: { flex: 1, borderRadius: 50 },
  pill: { flexDirection: 'row', alignItems: 'center', borderRadius: 50 },
  // Two lines are as high as the badge.
  label: {
    flexShrink: 1,
    marginLeft: 12,
    marginRight: 10,
    lineHeight: 15,
    color: palette.white,
  },
});
