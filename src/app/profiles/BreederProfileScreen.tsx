import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederAttachmentsTab } from '#/breeders/attachments/BreederAttachmentsTab';
import { ButcheringSheet } from '#/breeders/butcher/ButcheringSheet';
import { CardMenu } from '#/breeders/list/CardMenu';
import { useBreederErrands } from '#/breeders/list/useBreederErrands';
import { BreederLittersTab } from '#/breeders/litters/BreederLittersTab';
import { NotesNew } from '#/breeders/notes/NotesNew';
import { PhotosSheet } from '#/breeders/profile/PhotosSheet';
import { ProfileBand } from '#/breeders/profile/ProfileBand';
import { ProfileDetails } from '#/breeders/profile/ProfileDetails';
import { useBreederProfile, type BreederProfileProps } from '#/breeders/profile/useBreederProfile';
import { useProfilePhotos } from '#/breeders/profile/useProfilePhotos';
import { StatusDialogs } from '#/breeders/status/StatusDialogs';
import { useBreederStatus } from '#/breeders/status/useBreederStatus';
import { BreederWeightSheet } from '#/breeders/weights/BreederWeightSheet';
import { ScheduleBreedSheet } from '#/breeding/schedule/ScheduleBreedSheet';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { SharedLedgersNew } from '#/finance/ledger/SharedLedgersNew';
import { BreederHealthTab } from '#/health/BreederHealthTab';
import { BirthCertificate } from '#/kits/certificate/BirthCertificate';
import { PedigreeForTab } from '#/pedigree/view/PedigreeForTab';
import { StatsNew } from '#/reports/statistics/StatsNew';
import { useAppSelector } from '#/state/store';
import { TimelineNew } from '#/tasks/timeline/TimelineNew';
import { MasterView } from '#/ui/core/MasterView';
import { ProfileHeader } from '#/ui/headers/ProfileHeader';
import { ProfileTabs } from '#/ui/headers/ProfileTabs';

const headerColors = {
  doe: ['#F15F79', '#d81a61'],
  buck: ['#6DD5FA', '#00a7d0'],
  unknown: ['#a1a1a1', '#a1a1a1'],
} as const;

/** One breeder looked at whole. */
export function BreederProfileScreen({ navigation, route }: BreederProfileProps) {
  const rights = useAppSelector((state) => state.hideView);
  const { breeder, named, isLoading, onSaveBreeder, afterAction } = useBreederProfile({ navigation, route });
  const [menuOf, setMenuOf] = useState<Breeder | null>(null);
  const photos = useProfilePhotos(breeder, onSaveBreeder);
  const status = useBreederStatus('profile', afterAction);
  const errands = useBreederErrands({
    navigation,
    afterSave: onSaveBreeder,
    changeStatus: status.onSwipeActionPress,
  });

  // Neither the server nor the cache has the breeder: the tabs still need its id.
  const shown = named ?? ({ id: route.params.id, name: '', sex: '' } as Breeder);
  const { id, name } = shown;

  const colors = headerColors[shown.sex || 'unknown'] ?? headerColors.unknown;
  return (
    <MasterView>
      <ProfileHeader
        isHelpLast
        colors={colors}
        help={GlobalSettings.HelpSection?.breeder_list_help}
        menuLabel="Breeder menu"
        title="Breeders"
        onBack={navigation.goBack}
        onMenuPress={breeder ? () => setMenuOf(breeder) : undefined}
      />
      <ProfileBand breeder={shown} color={colors[1]} />
      <ProfileTabs
        isLoading={isLoading}
        tabs={[
          {
            title: 'Profile',
            draw: () => (
              <ProfileDetails
                breeder={shown}
                onOpenKits={(isLiveKit) =>
                  navigation.navigate('KitListing', { isLiveKit, isBuck: shown.sex, breeder: shown })
                }
                onOpenPhotos={photos.open}
              />
            ),
          },
          {
            title: 'Litters',
            draw: () => <BreederLittersTab key={id} breeder={shown} navigation={navigation} />,
          },
          { title: 'Birth Certificate', draw: () => <BirthCertificate key={id} id={id} title={name} /> },
          {
            title: 'Pedigree',
            draw: () => (
              <PedigreeForTab key={id} afterSave={onSaveBreeder} breeder={shown} navigation={navigation} />
            ),
          },
          { title: 'Notes', draw: () => <NotesNew key={id} afterSave={onSaveBreeder} breeder={shown} /> },
          rights.scheduleView && {
            title: 'Tasks',
            draw: () => <TimelineNew key={id} afterWork={onSaveBreeder} breeder={shown} />,
          },
          rights.reportView && {
            title: 'Stats',
            draw: () => <StatsNew key={id} subject={shown} />,
          },
          rights.healthView && {
            title: 'Health',
            draw: () => <BreederHealthTab key={id} id={id} />,
          },
          rights.financeView && {
            title: 'Ledger',
            draw: () => <SharedLedgersNew key={id} breeder={shown} navigation={navigation} />,
          },
          rights.attachmentView && {
            title: 'Attachments',
            draw: () => <BreederAttachmentsTab key={id} id={id} navigation={navigation} />,
          },
        ]}
      />

      <CardMenu breeder={menuOf} host="profile" onChoose={errands.run} onClose={() => setMenuOf(null)} />
      <StatusDialogs backClosesSale status={status} />
      <BreederWeightSheet {...errands.weights} />
      <ButcheringSheet {...errands.butchering} />
      <ScheduleBreedSheet backCloses={false} {...errands.breeding} />
      <PhotosSheet name={shown.name} photos={photos} />
    </MasterView>
  );
}
