import { useAppSelector } from '#/state/store';
import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { MasterView } from '#/ui/core/MasterView';
import { IconHeader } from '#/ui/headers/IconHeader';
import { ProfileTabs } from '#/ui/headers/ProfileTabs';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { AilmentsList } from './ailments/AilmentsList';
import { TreatmentsList } from './treatments/TreatmentsList';

/** The health records of the whole rabbitry. */
export function HealthViewScreen({ navigation }: ScreenProps<'HealthView'>) {
  const { healthView } = useAppSelector((state) => state.hideView);
  return (
    <MasterView>
      <IconHeader
        leftIcon={<BackArrowIcon />}
        leftIconPress={navigation.goBack}
        leftIconText="Back"
        title="Health"
      />
      {healthView && (
        <ProfileTabs
          tabs={[
            { title: 'Ailments', draw: () => <AilmentsList /> },
            { title: 'Treatments', draw: () => <TreatmentsList /> },
          ]}
        />
      )}
    </MasterView>
  );
}
