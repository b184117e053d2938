import { StyleSheet } from 'react-native';

import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { NoRecordsView } from './NoRecordsView';

type LoadFailureProps = {
  /** What is missing, such as "The litter". */
  what: string;
  /** The text of the empty list, shown above the failure. */
  empty?: string;
  onRetry?: () => void;
};

/** Takes the place of data that neither the server nor the device could give. */
export function LoadFailure({ what, empty, onRetry }: LoadFailureProps) {
  const failure = `${what} couldn't be loaded`;
  return (
    <NoRecordsView showInfo={false} title={empty || failure}>
      {!!empty && <AppText style={styles.failure}>{failure}</AppText>}
      <TryAgainButton onPress={onRetry} />
    </NoRecordsView>
  );
}

export function TryAgainButton({ onPress }: { onPress?: () => void }) {
  return <RadiusButton fontSize={16} radius={7} style={styles.again} title="Try again" onPress={onPress} />;
}

const styles = StyleSheet.create({
  failure: { marginTop: 12, fontSize: 15, color: palette.muted, textAlign: 'center' },
  again: { alignSelf: 'center', width: 140, marginTop: 18 },
});
