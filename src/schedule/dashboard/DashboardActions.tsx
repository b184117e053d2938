import { lazy, Suspense, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useButcheringAllowed } from '#/breeders/useButcheringAllowed';
import { QuickActionItemType } from '#/core/enums/buttons';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { CustomPopModal } from '#/ui/dialogs/CustomPopModal';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

import { type HomeDialog, HomeDialogs } from './HomeDialogs';
import { useBirthAction } from './useBirthAction';

const FarmPicker = lazy(async () => ({ default: (await import('./FarmPicker')).FarmPicker }));

/** What is open over the home screen. */
export type OpenedAtHome = HomeDialog | 'farms';

type DashboardActionsProps = {
  navigation: AppNavigation;
  /** The header opens some of it too. */
  opened: OpenedAtHome | null;
  open: (opened: OpenedAtHome | null) => void;
  onLitterAdded: () => void;
};

/** Starts the everyday work from the home screen. */
export function DashboardActions({ navigation, opened, open, onLitterAdded }: DashboardActionsProps) {
  const isButcheringAllowed = useButcheringAllowed();
  const birth = useBirthAction(() => open('litter'));
  const close = () => open(null);
  const isFarms = opened === 'farms';
  // The picker stays mounted after its first use: the question before the switch comes when its list has closed.
  const [hasPicker, setHasPicker] = useState(false);
  if (isFarms && !hasPicker) setHasPicker(true);
  return (
    <>
      <QuickActionButton
        actions={[
          {
            itemType: QuickActionItemType.Add,
            title: 'Add Task',
            onPress: () => navigation.navigate('CreateTask', { isNew: true }),
          },
          { itemType: QuickActionItemType.Breed, onPress: () => open('breeding') },
          { itemType: QuickActionItemType.Birth, onPress: birth.start },
          { itemType: QuickActionItemType.Weigh, onPress: () => open('weights') },
          ...(isButcheringAllowed
            ? [{ itemType: QuickActionItemType.Butcher, onPress: () => open('butchering') }]
            : []),
        ]}
      />
      <HomeDialogs
        closeModal={close}
        dialog={isFarms ? null : opened}
        navigation={navigation}
        onLitterAdded={onLitterAdded}
      />
      <Suspense>
        {hasPicker && <FarmPicker navigation={navigation} visible={isFarms} onClose={close} />}
      </Suspense>
      <CustomPopModal
        autoDismiss
        hideHeader
        footerButtons={[
          { title: 'Ok', isRedButton: false, onPress: birth.dismiss },
          {
            title: 'Create Breeding',
            onPress: () => {
              birth.dismiss();
              navigation.navigate('ScheduleBreed');
            },
          },
        ]}
        visible={birth.lacksBreeding}
        onRequestClose={birth.dismiss}
      >
        <AppText style={styles.warning}>Please create a breeding before recording a birth.</AppText>
      </CustomPopModal>
    </>
  );
}

const styles = StyleSheet.create({
  warning: {
    padding: 24,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: palette.text,
  },
});
