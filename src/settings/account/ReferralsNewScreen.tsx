/*
 * Joins the invitation form and the referral results as two tabs under one header. A single flag
 * decides which is selected, and each tab's press handler sets it.
 */
import { useState } from 'react';

import { MasterView } from '#/ui/core/MasterView';
import { BackHeader } from '#/ui/headers/BackHeader';
import { HeaderTabNew } from '#/ui/headers/HeaderTabNew';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { pageStyles } from '#/settings/pageStyles';
import { InvitationTab } from './InvitationTab';
import { ReferralResultTab } from './ReferralResultTab';

/** Invites friends, and shows what came of it. */
export function ReferralsNewScreen({ navigation }: ScreenProps<'ReferralsNew' | 'Referrals'>) {
  // One boolean is enough for two tabs: each isSelected is the opposite of the other, so exactly
  // one is selected, the invitation at first.
  const [isResult, setResult] = useState(false);
  return (
    <MasterView style={pageStyles.screen}>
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
