import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { MasterView } from '#/ui/core/MasterView';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { BackHeader } from '#/ui/headers/BackHeader';
import { HeaderTabNew } from '#/ui/headers/HeaderTabNew';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { InvitationTab } from './InvitationTab';
import { ReferralResultTab } from './ReferralResultTab';

/** Invites friends, and shows what came of it. */
export function ReferralsNewScreen({ navigation }: ScreenProps<'ReferralsNew' | 'Referrals'>) {
  const [isResult, setResult] = useState(false);
  return (
    <MasterView style={styles.screen}>
      <BackHeader title="Referrals" onBack={navigation.goBack} />
      <HeaderTabNew
        tabs={[
          {
            title: 'Invitation',
            isSelected: !isResult,
            screen: <InvitationTab />,
            onPress: () => setResult(false),
          },
          {
            title: 'Referral Result',
            isSelected: isResult,
            screen: <ReferralResultTab />,
            onPress: () => setResult(true),
          },
        ]}
      />
    </MasterView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: ThemeConstants.NEW_BACKGROUND_COLOR } });
