import { StyleSheet, View } from 'react-native';

import type { Litter } from '#/api/litters/Litter';
import type { Sex } from '#/api/records';
import { readIsoDay, userDate } from '#/core/dates/userDate';
import { SwipeActionType } from '#/core/enums/recordActions';
import { LitterBadge } from '#/litters/status/LitterBadge';
import type { LitterErrand } from '#/litters/status/litterMenuEntries';
import type { SwipeAction } from '#/ui/actions/SwipeActionButton';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { CardNew } from '#/ui/cards/CardNew';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { SwipeRow } from '#/ui/lists/SwipeRow';

type BreederLitterCardProps = {
  litter: Litter;
  /** The sex of the breeder whose litters are listed. The card names the other parent. */
  breederSex?: Sex | '';
  /** The list is that of the archived litters. */
  isArchive: boolean;
  canEdit: boolean;
  canDelete: boolean;
  onErrand: (errand: LitterErrand) => void;
  onPress: () => void;
  onMenuPress: () => void;
};

/** A litter in the profile of one of its parents. */
export function BreederLitterCard(props: BreederLitterCardProps) {
  const { litter, breederSex, isArchive, canEdit, canDelete, onErrand, onPress, onMenuPress } = props;
  const { given_id, born, parents, archived, archived_at } = litter;
  const mate = breederSex && (breederSex === 'doe' ? 'buck' : 'doe');
  const facts = [
    `Born\u00a0:\u00a0${born || '--'}`,
    mate && `${mate === 'buck' ? 'Buck' : 'Doe'} : ${parents?.find(({ sex }) => sex === mate)?.name || '--'}`,
    isArchive &&
      archived &&
      `Archived\u00a0:\u00a0${userDate(readIsoDay(archived_at?.slice(0, 10))) || '--'}`,
  ];

  const swipe = (type: SwipeAction['type'], errand: LitterErrand) => ({
    type,
    onPress: () => onErrand(errand),
  });
  const leaving = isArchive
    ? swipe(SwipeActionType.UnArchive, 'Unarchive')
    : swipe(SwipeActionType.Archive, 'Archive');
  return (
    <SwipeRow
      leftActions={[canEdit && leaving]}
      rightActions={[
        canEdit && swipe(SwipeActionType.Edit, 'Edit'),
        canDelete && swipe(SwipeActionType.Delete, 'Delete'),
      ]}
    >
      <View style={styles.place}>
        <CardNew
          accessibilityLabel={`Litter ${given_id}`}
          noPadding
          parentStyle={styles.card}
          style={styles.content}
          onPress={onPress}
        >
          <View style={styles.heading}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} numberOfLines={1} style={styles.title}>
              {`Litter ${given_id}`}
            </AppText>
            <MenuButton of={`litter ${given_id}`} onPress={onMenuPress} />
          </View>
          {facts.map(
            (fact) =>
              !!fact && (
                <AppText key={fact} numberOfLines={1} style={styles.fact}>
                  {fact}
                </AppText>
              ),
          )}
        </CardNew>
        <LitterBadge host="breeder" litter={litter} />
      </View>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  place: { paddingTop: 10 },
  card: { marginBottom: 0 },
  content: { gap: 4, paddingLeft: 30, paddingBottom: 14 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 17, color: palette.text },
  fact: { paddingRight: 14, fontSize: 14, lineHeight: 19, color: palette.softText },
});
