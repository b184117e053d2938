import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ActionButtonType } from '#/core/enums/buttons';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea, type TouchAreaProps } from '#/ui/core/TouchArea';
import { IconBadge } from './IconBadge';

type ActionButtonProps = Omit<TouchAreaProps, 'children' | 'onPress'> & {
  actionType: ActionButtonType;
  onPress?: () => void;
  numberOfLines?: number;
};

const looks: Partial<Record<ActionButtonType, { icon: string; color: string }>> = {
  [ActionButtonType.Breed]: { icon: 'venus-mars', color: ThemeConstants.BREEDER_COLOR },
  [ActionButtonType.Breeder]: { icon: 'venus-mars', color: ThemeConstants.BREEDER_COLOR },
  [ActionButtonType.Birth]: { icon: 'birthday-cake', color: ThemeConstants.PRIMARY_GREEN },
  [ActionButtonType.CageCard]: { icon: 'list-alt', color: ThemeConstants.CAGE_CARD_COLOR },
  [ActionButtonType.Pedigree]: { icon: 'share-alt', color: ThemeConstants.CAGE_CARD_COLOR },
  [ActionButtonType.Butcher]: { icon: 'utensils', color: ThemeConstants.BUTCHER_COLOR },
  [ActionButtonType.UndoButcher]: { icon: 'utensils', color: ThemeConstants.DEFAULT_SEX_BACKGROUND },
  [ActionButtonType.Died]: { icon: 'heart', color: ThemeConstants.DIED_COLOR },
  [ActionButtonType.UndoDied]: { icon: 'heart', color: ThemeConstants.UNDO_COLOR },
  [ActionButtonType.Weigh]: { icon: 'balance-scale', color: ThemeConstants.WEIGHT_COLOR },
  [ActionButtonType.Foster]: { icon: 'copy', color: ThemeConstants.WEIGHT_COLOR },
  [ActionButtonType.Sold]: { icon: 'dollar-sign', color: ThemeConstants.PRIMARY_GREEN },
  [ActionButtonType.UnSold]: { icon: 'dollar-sign', color: ThemeConstants.DEFAULT_SEX_BACKGROUND },
  [ActionButtonType.UndoSold]: { icon: 'dollar-sign', color: ThemeConstants.DEFAULT_SEX_BACKGROUND },
  [ActionButtonType.Archive]: { icon: 'archive', color: ThemeConstants.ARCHIVE_COLOR },
  [ActionButtonType.Unarchive]: { icon: 'expand', color: ThemeConstants.ARCHIVE_COLOR },
  [ActionButtonType.Cull]: { icon: 'cut', color: ThemeConstants.DEFAULT_SEX_BACKGROUND },
  [ActionButtonType.Uncull]: { icon: 'expand', color: ThemeConstants.DEFAULT_SEX_BACKGROUND },
  [ActionButtonType.Delete]: { icon: 'trash-alt', color: ThemeConstants.DELETE_HIGHLIGHT },
  [ActionButtonType.ViewAsBreeder]: { icon: 'eye', color: ThemeConstants.DEFAULT_SEX_BACKGROUND },
  [ActionButtonType.AddFacebook]: { icon: 'facebook-f', color: '#4563A7' },
  [ActionButtonType.AddGoogle]: { icon: 'google-plus-g', color: '#E15541' },
  [ActionButtonType.AddApple]: { icon: 'apple', color: '#000000' },
};

/** A coloured pill for one action on a record, in rows of equal shares. */
export function ActionButton({ actionType, onPress, numberOfLines, style, ...touch }: ActionButtonProps) {
  const { width } = useWindowDimensions();
  // It only keeps its place in the row.
  if (actionType === ActionButtonType.Empty) return <View style={[styles.share, style]} />;

  const look = looks[actionType];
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

const styles = StyleSheet.create({
  share: { flex: 1, borderRadius: 50 },
  pill: { flexDirection: 'row', alignItems: 'center', borderRadius: 50 },
  // Two lines are as high as the badge.
  label: {
    flexShrink: 1,
    marginLeft: 12,
    marginRight: 10,
    lineHeight: 15,
    color: ThemeConstants.WHITE_COLOR,
  },
});
