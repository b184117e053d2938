import type { Litter } from '#/api/litters/Litter';
import { AppAlert } from '#/core/alerts';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { showActiveLitters } from '#/core/showActiveLitters';
import { LitterBand } from '#/litters/profile/LitterBand';
import { useLitterProfile } from '#/litters/profile/useLitterProfile';
import { LitterActionSheets } from '#/litters/status/LitterActionSheets';
import { useLitterActions } from '#/litters/status/useLitterActions';
import { useAppSelector } from '#/state/store';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ProfileHeader } from '#/ui/headers/ProfileHeader';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { LitterTabs } from './LitterTabs';

const green = [palette.accent, palette.band] as const;
const grey = [palette.faint, palette.faint] as const;

/** One litter looked at whole. */
export function LitterProfileScreen({ navigation, route }: ScreenProps<'LitterProfile'>) {
  const rights = useAppSelector((state) => state.hideView);
  const { litter, named, isLoading, ...profile } = useLitterProfile({ navigation, route });
  const actions = useLitterActions({
    host: 'profile',
    navigation,
    onEdited: profile.onEdited,
    // The forms themselves tell whoever shows the kits.
    afterSave: showActiveLitters,
    onStatusChanged: profile.onStatusChanged,
    onAddKit: () => void profile.addKit(),
  });

  function openMenu(record: Litter) {
    if (rights.rabbitEdit || rights.rabbitDelete) actions.openMenu(record);
    else AppAlert.show(undefined, 'You are not authorised to access this.');
  }

  const colors = named?.archived === 0 ? green : grey;
  return (
    <MasterView>
      <ProfileHeader
        colors={colors}
        help={GlobalSettings.HelpSection?.litter_profile_help}
        menuLabel="Litter menu"
        title="Litter Profile"
        onBack={navigation.goBack}
        onMenuPress={litter ? () => openMenu(litter) : undefined}
      />
      <LitterBand
        color={colors[1]}
        litter={named ?? {}}
        onOpenParent={(parent) =>
          navigation.navigate('BreederProfile', {
            id: parent.id,
            breederName: parent.name,
            breederData: parent,
          })
        }
      />
      {litter ? (
        <LitterTabs
          litter={litter}
          navigation={navigation}
          reloadLitter={profile.reload}
          updateLitter={profile.reloadDetails}
        />
      ) : isLoading ? (
        <ProgressIndicator />
      ) : (
        <LoadFailure what="The litter" onRetry={profile.reload} />
      )}
      <LitterActionSheets actions={actions} />
    </MasterView>
  );
}
