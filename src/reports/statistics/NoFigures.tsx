import { StyleSheet, View } from 'react-native';

import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { TryAgainButton } from '#/ui/lists/LoadFailure';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';

type NoFiguresProps = { isLoading?: boolean; hasFailed: boolean; reload: () => void };

/** Stands for figures that are on their way, or that can't be had. */
export function NoFigures({ isLoading = false, hasFailed, reload }: NoFiguresProps) {
  return (
    <View style={styles.space}>
      {isLoading ? (
        <ProgressIndicator />
      ) : (
        <NoRecordsView showInfo={false} title="No Data Found!">
          {hasFailed && <TryAgainButton onPress={reload} />}
        </NoRecordsView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ space: { minHeight: 240 } });
