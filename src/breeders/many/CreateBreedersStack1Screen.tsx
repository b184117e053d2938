import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { readDay } from '#/core/dates/Day';
import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { UploadingOverlay } from '#/ui/photos/UploadingOverlay';
import { BreederPage } from './BreederPage';
import { useBreederWizard } from './useBreederWizard';
import { whenInFront } from './whenInFront';
import { statusOf } from './wizardPages';

/** New breeders, a page for each. The last page saves them all. */
export function CreateBreedersStack1Screen({ navigation, route }: ScreenProps<'CreateBreedersStack1'>) {
  const [params] = useState(route.params);
  const wizard = useBreederWizard({
    ...params,
    onSaved: () => whenInFront(navigation, () => navigation.replace('Breeders')),
  });
  const { page, isSaving } = wizard;
  const entries = useUnsavedChanges();

  const pickStatus = () =>
    navigation.navigate('StatusPicker', {
      status: statusOf(page) ?? {},
      date: readDay(page.status_date),
      changeStatus: (status, date) => wizard.change({ status, status_date: date }),
    });

  return (
    <>
      <FormFrame
        // The key remounts the page, so that it starts scrolled to its top.
        key={wizard.index}
        as="screen"
        title={wizard.title}
        save={{
          title: wizard.hasNext ? 'Next' : 'Save',
          onPress: wizard.hasNext ? wizard.next : wizard.save,
          isSaving,
        }}
        // A cross leaves without a question. Here it would throw away several breeders, so it asks.
        onClose={() => (wizard.hasSeveralPages ? entries.leave(navigation.goBack) : navigation.goBack())}
      >
        <BreederPage fields={params.selectedFields} wizard={wizard} onPickStatus={pickStatus} />
        <View style={styles.foot}>
          {wizard.index > 0 && (
            <RadiusButton {...footLook} disabled={isSaving} title="Previous" onPress={wizard.previous} />
          )}
          <View style={styles.space} />
          {wizard.hasNext && (
            <RadiusButton {...footLook} disabled={isSaving} title="Next" onPress={wizard.next} />
          )}
          {wizard.isLast && (
            <RadiusButton
              {...footLook}
              isProgress={isSaving}
              progressText="Saving"
              style={[footLook.style, isSaving && styles.dimmed]}
              title="Save"
              onPress={wizard.save}
            />
          )}
        </View>
      </FormFrame>
      <UploadingOverlay visible={wizard.isUploading} />
    </>
  );
}

const footLook = { fontSize: 17, height: 50, radius: 7, style: { minWidth: 130 } };

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', marginTop: 32 },
  dimmed: { opacity: 0.6 },
  space: { flex: 1 },
});
