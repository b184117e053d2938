import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BreederWeightSheet } from '#/breeders/weights/BreederWeightSheet';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { FormFrame } from '#/ui/forms/FormFrame';
import { SaveBar } from '#/ui/forms/SaveBar';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { PhotoStrip } from '#/ui/photos/PhotoStrip';
import { UploadingOverlay } from '#/ui/photos/UploadingOverlay';
import { usePhotoStrip } from '#/ui/photos/usePhotoStrip';
import { BreederFields } from './BreederFields';
import { LineageFields } from './LineageFields';
import { useBreederEditor } from './useBreederEditor';
import { WeightDateDialog } from './WeightDateDialog';

const texts = {
  new: { title: 'Add New Breeder', save: 'Save', saving: 'Saving...' },
  edit: { title: 'Edit Breeder', save: 'Save changes', saving: 'Save changes...' },
  several: { title: 'Edit Multiple Breeders', save: 'Save', saving: 'Saving...' },
};

/** The form of a breeder, new or known, and of what several breeders get in common. */
export function CreateBreederScreen({ navigation, route }: ScreenProps<'CreateBreeder'>) {
  const params = route.params ?? {};
  const [isWeighing, setWeighing] = useState(false);
  const editor = useBreederEditor({
    ...params,
    uploadPictures: () => photos.upload(),
    close: navigation.goBack,
  });
  const photos = usePhotoStrip({ folder: 'breeders', stored: editor.draft.images, asksPermissions: true });
  const { title, save, saving } = texts[editor.mode];

  const openCategories = () =>
    navigation.navigate('CategoryPicker', {
      categories: editor.categories,
      selectedCategory: editor.category,
      showAdd: true,
      onSelect: editor.chooseCategory,
    });

  const openParents = (parentType: 'Father' | 'Mother') =>
    navigation.navigate('ParentPicker', {
      parentType,
      selectedParentId: editor.draft[parentType === 'Father' ? 'father_id' : 'mother_id'] ?? 0,
      breederId: params.breeder?.id ?? '',
      onSelect: editor.chooseParent,
    });

  if (editor.lacksBreeder) {
    return (
      <MasterView>
        <FormFrame as="screen" closing="Cancel" title={title} onClose={navigation.goBack}>
          <LoadFailure what="The breeder" onRetry={editor.retry} />
        </FormFrame>
      </MasterView>
    );
  }
  return (
    <MasterView>
      <FormFrame
        as="screen"
        closing="Cancel"
        foot={
          <SaveBar
            // The field that is meant may be out of sight.
            error={editor.nameError || editor.tattooError}
            isSaving={editor.isSaving}
            progressText={saving}
            title={save}
            onPress={() => void editor.save()}
          />
        }
        isLoading={editor.isLoading}
        title={title}
        onClose={navigation.goBack}
      >
        {editor.mode === 'several' ? (
          <AppText style={styles.notice}>
            Please note that any fields you update below will affect all selected breeders. Empty fields will
            be left as is.
          </AppText>
        ) : (
          <>
            <PhotoStrip disabled={editor.isSaving} photos={photos} />
            <SectionTitle text="RABBIT" />
          </>
        )}
        <BreederFields
          editor={editor}
          onCategoryPress={openCategories}
          onWeightsPress={() => setWeighing(true)}
        />
        {editor.mode !== 'several' && (
          <>
            <SectionTitle text="HISTORY AND LINEAGE" />
            <LineageFields editor={editor} onParentPress={openParents} />
          </>
        )}
      </FormFrame>
      <BreederWeightSheet
        afterSave={editor.takeWeights}
        breeder={isWeighing ? editor.draft : null}
        closeModal={() => setWeighing(false)}
      />
      <WeightDateDialog {...editor.dateDialog} />
      <UploadingOverlay visible={photos.isUploading} />
    </MasterView>
  );
}

function SectionTitle({ text }: { text: string }) {
  return (
    <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.section}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  notice: { paddingBottom: 12, fontSize: 15, lineHeight: 21, color: palette.text },
  section: { marginTop: 28, paddingBottom: 6, fontSize: 14, color: palette.softText },
});
