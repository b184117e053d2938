import { FarmModal } from '#/settings/farms/FarmModal';
import { FarmSwitchDialog } from '#/settings/farms/FarmSwitchDialog';
import { useFarmSwitch } from '#/settings/farms/useFarmSwitch';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

type FarmPickerProps = { navigation: AppNavigation; visible: boolean; onClose: () => void };

/** Leads from the home screen to another farm of the account. */
export function FarmPicker({ navigation, visible, onClose }: FarmPickerProps) {
  const { ask, dialog } = useFarmSwitch();
  return (
    <>
      <BottomSheet
        backCloses={false}
        height={0.6}
        left={{ text: 'Back', isBack: true, onPress: onClose }}
        right={{ text: 'Cancel', onPress: onClose }}
        title="Select farm"
        visible={visible}
        onClose={onClose}
      >
        <FarmModal
          closeModal={onClose}
          navigation={navigation}
          seletedFarm={(farm) => {
            onClose();
            if (farm.id) ask(farm);
          }}
        />
      </BottomSheet>
      <FarmSwitchDialog {...dialog} />
    </>
  );
}
