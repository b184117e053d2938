import { StyleSheet, View } from 'react-native';

import type { IncomingTransfer } from '#/api/breeders/IncomingTransfer';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { BreederCard } from './BreederCard';

type TransferCardProps = {
  transfer: IncomingTransfer;
  isClaiming: boolean;
  onClaim: () => void;
  onDecline: () => void;
};

/** A breeder that somebody else has sold to this user. */
export function TransferCard({ transfer, isClaiming, onClaim, onDecline }: TransferCardProps) {
  return (
    <BreederCard
      breeder={transfer}
      top={
        <View style={styles.choices}>
          <Choice icon="check" isBusy={isClaiming} text="Claim" onPress={onClaim} />
          <Choice icon="times" text="Decline" onPress={onDecline} />
        </View>
      }
    />
  );
}

type ChoiceProps = { icon: string; text: string; isBusy?: boolean; onPress: () => void };

function Choice({ icon, text, isBusy = false, onPress }: ChoiceProps) {
  return (
    <TouchArea accessibilityLabel={text} disabled={isBusy} style={styles.choice} onPress={onPress}>
      {isBusy ? (
        <ProgressIndicator color={palette.fainter} size="small" />
      ) : (
        <>
          <AppIcon color={palette.softText} name={icon} size={15} />
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.text}>
            {text}
          </AppText>
        </>
      )}
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: 10, padding: 12, paddingLeft: 42, paddingBottom: 2 },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 44,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  text: { fontSize: 15, color: palette.softText },
});
