import { StyleSheet, View } from 'react-native';

import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';

/** Stands for figures that are on their way, or that can't be had. */
export function NoFigures({ isLoading }: { isLoading: boolean }) {
  return (
    <View style={styles.space}>
      {isLoading ? <ProgressIndicator /> : <NoRecordsView showInfo={false} title="No Data Found!" />}
    </View>
  );
}

const styles = StyleSheet.create({ space: { minHeight: 240 } });
