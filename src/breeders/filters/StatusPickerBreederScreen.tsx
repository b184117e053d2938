import { useEffect, useState } from 'react';

import { getUsagePurpose } from '#/core/settings/currentSettings';
import { MasterView } from '#/ui/core/MasterView';
import { Header } from '#/ui/headers/Header';
import { OptionsList } from '#/ui/lists/OptionsList';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { statusChoices } from './statusChoices';

/** Asks for the status to which the list of breeders is narrowed. */
export function StatusPickerBreederScreen({ navigation, route }: ScreenProps<'StatusPickerBreeder'>) {
  const { selectedId, onSelect } = route.params;
  const [choices, setChoices] = useState<ReturnType<typeof statusChoices>>();
  useEffect(() => {
    void getUsagePurpose().then((isButcheringAllowed) =>
      setChoices(statusChoices(selectedId, isButcheringAllowed)),
    );
  }, [selectedId]);

  return (
    <MasterView>
      <Header navigation={navigation} title="Status" />
      {choices && (
        <OptionsList
          isNew
          options={choices}
          onSelect={(status) => {
            onSelect?.(status);
            navigation.goBack();
          }}
        />
      )}
    </MasterView>
  );
}
