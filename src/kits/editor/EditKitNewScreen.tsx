import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { LeftActionType } from '#/core/enums/headerActions';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { FormFrame } from '#/ui/forms/FormFrame';
import { SaveBar } from '#/ui/forms/SaveBar';
import { Header } from '#/ui/headers/Header';
import { HeaderTabNew } from '#/ui/headers/HeaderTabNew';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { PhotoStrip } from '#/ui/photos/PhotoStrip';
import { UploadingOverlay } from '#/ui/photos/UploadingOverlay';
import { usePhotoStrip } from '#/ui/photos/usePhotoStrip';
import { WeightHistoryEditor } from '#/ui/weights/WeightHistoryEditor';
import { KitFields } from './KitFields';
import { useKitEditor } from './useKitEditor';

type Tab = 'Kit Information' | 'Weight';

/** The form of a kit, new or known: what one sees of it, and its weighings. */
export function EditKitNewScreen({ navigation, route }: ScreenProps<'EditKitNew'>) {
  const { isNewKit, kit: stored } = route.params;
  const birthplace = stored.original_litter ?? stored.litter;
  const [tab, setTab] = useState<Tab>('Kit Information');
  const photos = usePhotoStrip({ folder: 'kits', stored: stored.images, cropsReplacement: false });
  const editor = useKitEditor({ ...route.params, uploadPictures: photos.upload, close: navigation.goBack });

  /** A new kit is added where the user sees all of it. */
  function leaveWeights() {
    const isFinished = isNewKit ? editor.history.finish() : editor.save();
    if (isFinished) setTab('Kit Information');
  }

  const saveBar = (title: string, onPress: () => void) => (
    <SaveBar error={editor.idError} isSaving={editor.isSaving} title={title} onPress={onPress} />
  );
  const screens: Record<Tab, ReactNode> = {
    'Kit Information': (
      <FormFrame as="screen" foot={saveBar(isNewKit ? 'Add' : 'Save', editor.save)}>
        {Boolean(stored.foster) && (
          <AppText style={styles.foster}>{`(Fostered from Litter: ${birthplace?.given_id ?? ''})`}</AppText>
        )}
        <PhotoStrip disabled={editor.isSaving} photos={photos} />
        <KitFields editor={editor} />
      </FormFrame>
    ),
    Weight: (
      <FormFrame as="screen" foot={saveBar('Save', leaveWeights)}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.name}>
          {editor.kit.name || editor.kit.given_id}
        </AppText>
        <WeightHistoryEditor dateTitle="Select Date" history={editor.history} />
      </FormFrame>
    ),
  };
  return (
    <MasterView>
      <Header
        leftAction={LeftActionType.close}
        leftOnPress={navigation.goBack}
        title={isNewKit ? 'Add Kit' : 'Edit Kit'}
      />
      <HeaderTabNew
        tabs={(['Kit Information', 'Weight'] as const).map((title) => ({
          title,
          isSelected: title === tab,
          screen: screens[title],
          onPress: () => setTab(title),
        }))}
      />
      <UploadingOverlay visible={photos.isUploading} />
    </MasterView>
  );
}

const styles = StyleSheet.create({
  foster: { fontSize: 15, color: palette.softText },
  name: { paddingBottom: 14, fontSize: 22, color: palette.text },
});
