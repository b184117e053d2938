/*
 * Puts the litter profile together: header, coloured band, tabs and the sheets of the litter's
 * menu. `useLitterProfile` supplies the litter and the handlers, and `useLitterActions` calls
 * those handlers when an edit or a change of status is done. The band is drawn from the start,
 * while the tabs wait for a litter.
 */
import { AppAlert } from '#/core/alerts';
import { openAddress } from '#/core/openAddress';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { MenuDotsIcon } from '#/images/icons/MenuDotsIcon';
import { showActiveLitters } from '#/kits/actions/showActiveLitters';
import { LitterActionSheets } from '#/litters/status/LitterActionSheets';
import { useLitterActions } from '#/litters/status/useLitterActions';
import { useAppSelector } from '#/state/store';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppIcon } from '#/ui/core/AppIcon';
import { MasterView } from '#/ui/core/MasterView';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { IconHeader } from '#/ui/headers/IconHeader';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { LitterBand } from './LitterBand';
import { LitterTabs } from './LitterTabs';
import { useLitterProfile } from './useLitterProfile';

/**
 * The header takes both colours and the band below takes the second, so the two must be changed
 * together.
 */
const green = ['#03985d', '#007843'] as const;
const grey = ['#8a8a8a', '#8a8a8a'] as const;

/** One litter looked at whole. */
export function LitterProfileScreen({ navigation, route }: ScreenProps<'LitterProfile'>) {
  // Either the right to edit or the right to delete is enough to open the menu.
  const rights = useAppSelector((state) => state.hideView);
  const { litter, isLoading, ...profile } = useLitterProfile({ navigation, route });
  const actions = useLitterActions({
    host: 'profile',
    navigation,
    onEdited: profile.onEdited,
    // The forms themselves tell whoever shows the kits.
    afterSave: showActiveLitters,
    onStatusChanged: profile.onStatusChanged,
    // `addKit` is asynchronous, as it reads the stored kits before it opens the editor. Nothing
    // here waits for it.
    onAddKit: () => void profile.addKit(),
  });

  // Before the litter has loaded, a press does nothing: the icon is missing then, but the handler
  // is still passed to the header.
  function openMenu() {
    if (!litter) return;
    if (rights.rabbitEdit || rights.rabbitDelete) actions.openMenu(litter);
    else AppAlert.show(undefined, 'You are not authorised to access this.');
  }

  // The strict comparison makes grey the colour for an archived litter and also for one still
  // loading, whose `archived` is undefined.
  const colors = litter?.archived === 0 ? green : grey;
  // Without a help address the header gets no book icon, and the press handler does nothing.
  const help = GlobalSettings.HelpSection?.litter_profile_help;
  // A litter at hand wins over the loading state, so a reload leaves the tabs in place. The
  // spinner and the failure notice with its retry appear only while there is no litter.
  return (
    <MasterView>
      <IconHeader
        colors={colors}
        leftIcon={<BackArrowIcon />}
        leftIconPress={navigation.goBack}
        leftIconText="Back"
        rightIcon1={help && <AppIcon color={ThemeConstants.WHITE_COLOR} name="book" size={20} />}
        rightIcon2={litter && <MenuDotsIcon />}
        rightIconLabel1="Help"
        rightIconLabel2="Litter menu"
        rightIconPress1={() => help && void openAddress(help)}
        rightIconPress2={openMenu}
        title="Litter Profile"
      />
      <LitterBand
        color={colors[1]}
        litter={litter ?? {}}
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
