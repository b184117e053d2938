import { useState } from 'react';

import { CagesTab } from '#/cages/list/CagesTab';
import { openAddress } from '#/core/openAddress';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { KitListing } from '#/kits/listing/KitListing';
import { LittersPage } from '#/litters/list/LittersPage';
import { useLitterList } from '#/litters/list/useLitterList';
import { useAppSelector } from '#/state/store';
import { AppIcon } from '#/ui/core/AppIcon';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { HeaderTabNew } from '#/ui/headers/HeaderTabNew';
import { IconHeader } from '#/ui/headers/IconHeader';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** The Litters tab: the litters of the rabbitry, its kits and its cages. */
export function LittersScreen({ navigation }: ScreenProps<'Litters'>) {
  const { rabbitView } = useAppSelector((state) => state.hideView);
  const litters = useLitterList();
  const [shown, setShown] = useState('Litter');
  const pages = [
    {
      title: 'Litter',
      header: 'Litter',
      content: <LittersPage litters={litters} navigation={navigation} />,
      open: litters.refresh,
    },
    { title: 'Kits', header: 'Kits', content: <KitListing navigation={navigation} /> },
    { title: 'Cages', header: 'Cage', content: <CagesTab navigation={navigation} /> },
  ];
  const help = GlobalSettings.HelpSection?.litter_list_help;
  return (
    <MasterView>
      <IconHeader
        rightIcon3={help && <AppIcon color={palette.white} name="book" size={20} />}
        rightIconLabel3="Help"
        rightIconPress3={() => help && void openAddress(help)}
        title={pages.find(({ title }) => title === shown)?.header}
      />
      <HeaderTabNew
        tabs={pages.map(({ title, content, open }) => ({
          title,
          isSelected: title === shown,
          screen: rabbitView ? (
            content
          ) : (
            <NoRecordsView showInfo={false} title="You don't have permission to aceess litter" />
          ),
          onPress() {
            setShown(title);
            open?.();
          },
        }))}
      />
    </MasterView>
  );
}
