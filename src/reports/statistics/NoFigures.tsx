import { StyleSheet, View } from 'react-native';

import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';

/**
 * Loading goes before failure, so a retry shows progress even if hasFailed is still set.
 */
type NoFiguresProps = { isLoading?: boolean; hasFailed: boolean; reload: () => void };

/** Stands for figures that are on their way, or that can't be had. */
export function NoFigures({ isLoading = false, hasFailed, reload }: NoFiguresProps) {
  return (
    <View style={styles.space}>
      {isLoading ? (
        <ProgressIndicator />
      ) : hasFailed ? (
        <LoadFailure empty="No Data Found!" what="The figures" onRetry={reload} />
      ) : (
        <NoRecordsView showInfo={false} title="No Data Found!" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ space: { minHeight: 240 } });
