import { StyleSheet, View } from 'react-native';

import { SwipeActionType } from '#/core/enums/recordActions';
import type { BreedChainItem } from '#/core/settings/BreedChain';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import { SwipeRow } from '#/ui/lists/SwipeRow';
import { ChainTaskRow } from '#/breeding/chains/ChainTaskRow';

type ChainTimelineProps = {
  items: readonly BreedChainItem[];
  onEdit: (item: BreedChainItem) => void;
  onDelete: (item: BreedChainItem) => void;
};

/** The server relies on these tasks: they can be changed, but not deleted. */
const isNeeded = ({ icon }: BreedChainItem) => icon.includes('original');

/** The tasks of a chain, first to last. */
export function ChainTimeline({ items, onEdit, onDelete }: ChainTimelineProps) {
  return (
    <>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.heading}>
        Tasks
      </AppText>
      {items.length === 0 && <NoRecordsView title="No tasks yet!" />}
      <View style={styles.rows}>
        {items.map((item, index) => (
          <SwipeRow
            key={item.id}
            rightActions={[
              { type: SwipeActionType.Edit, onPress: () => onEdit(item) },
              !isNeeded(item) && { type: SwipeActionType.Delete, onPress: () => onDelete(item) },
            ]}
          >
            <View style={styles.row}>
              <ChainTaskRow
                due={`${item.days} Days`}
                isFirst={index === 0}
                isLast={index === items.length - 1}
                task={item}
              />
            </View>
          </SwipeRow>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 24, fontSize: 20, lineHeight: 26, color: palette.text },
  rows: { marginTop: 8, marginHorizontal: -16 },
  // Swiped aside, the row leaves its margin to the actions.
  row: { marginHorizontal: 10, paddingHorizontal: 6, backgroundColor: palette.white },
});
