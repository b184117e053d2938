import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TransferCard } from './TransferCard';
import type { useIncomingTransfers } from './useIncomingTransfers';

type IncomingTransfersProps = { incoming: ReturnType<typeof useIncomingTransfers> };

/** The breeders offered to this user, above those of the list. */
export function IncomingTransfers({ incoming }: IncomingTransfersProps) {
  const isWide = useWindowDimensions().width >= 800;
  return (
    <View style={isWide && styles.columns}>
      {incoming.transfers.map((transfer) => (
        <View key={transfer.transfer_id} style={isWide && styles.column}>
          <TransferCard
            isClaiming={incoming.isClaiming(transfer)}
            transfer={transfer}
            onClaim={() => void incoming.onClimBreeder(transfer)}
            onDecline={() => incoming.onDeclineBreeder(transfer)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { width: '50%' },
});
