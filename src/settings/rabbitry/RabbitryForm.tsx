/*
 * Edits the texts and the logo of a rabbitry and saves them to the account. Texts collect in an
 * edit, while the logo is held apart as a picked photo and a removal flag, since a photo has to be
 * uploaded before the account can refer to it. A save runs through upload, request, acceptance and
 * the step after it, and the last one hands the stored user to the caller before closing.
 */
import { useState } from 'react';

import { blankImage, type ImageRef } from '#/api/images/ImageRef';
import type { SavedSettings } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { EventSubscription } from '#/core/events';
import { OpenImagePicker } from '#/core/helpers/OpenImagePicker';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import { useEdit } from '#/core/records/useEdit';
import { readSettings } from '#/core/settings/currentSettings';
import type { PickedImage } from '#/platform/photoLibrary';
import { pageStyles } from '#/settings/pageStyles';
import type { Account } from '#/state/session/account';
import { saveAccount } from '#/state/session/saveAccount';
import { FormButton } from '#/ui/buttons/FormButton';
import { CardFrame } from '#/ui/cards/CardFrame';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { KeyboardScroll } from '#/ui/forms/KeyboardScroll';
import type { RootParamList } from '#/ui/navigation/RootParamList';
import { UploadingOverlay } from '#/ui/photos/UploadingOverlay';
import { uploadPhotos } from '#/ui/photos/uploadPhotos';
import { LogoPicker } from './LogoPicker';
import { rabbitryFields, rabbitryOf } from './rabbitryInfo';

type RabbitryFormProps = {
  account: Account;
  /**
   * Receives the saved user, the features and the help section, if the opener of the screen passed
   * a callback.
   */
  onSaved: RootParamList['SettingPedigree']['AfterSave'];
  onClose: () => void;
};

export function RabbitryForm({ account: { user, rabbitry }, onSaved, onClose }: RabbitryFormProps) {
  const { entries: info, edit, change } = useEdit(() => rabbitryOf(rabbitry, user.id));
  // Needed besides the photo: without a photo, this flag tells a removed logo from an untouched
  // one.
  const [isLogoRemoved, setLogoRemoved] = useState(false);
  const [photo, setPhoto] = useState<PickedImage | null>(null);

  const { save, isSaving, isUploading } = useSave<void, SavedSettings, ImageRef | undefined>({
    // Without a new photo nothing is uploaded, and the request gets undefined.
    upload: async () => (photo ? (await uploadPhotos('logo', [photo]))[0] : undefined),
    uploadFailure: 'Failed to save your data',
    request(_, uploaded) {
      // The path on the device is split off, as it means nothing to the server. A blank image
      // stands in when nothing was uploaded.
      const { localPath: _local, ...logo } = uploaded ?? { ...blankImage, temp: true };
      // The edit is laid over the newest account that is handed in here, not over the one the form
      // opened with. The logo key is added just for an upload or a removal; spreading false adds
      // nothing, so an untouched logo is not mentioned at all.
      return saveAccount((newest) => {
        const changed = applyEdit(rabbitryOf(newest.rabbitry, user.id), edit);
        return {
          rabbitry_info: changed,
          pedigree_rabbitry_information: changed.name ?? '',
          ...((uploaded || isLogoRemoved) && { pedigree_logo: logo }),
        };
      });
    },
    isAccepted: (answer) => Boolean(answer?.success),
    async after(answer) {
      AppAlert.show('Success', 'Rabbitry information save successfully.');
      // The user is read back from the stored settings, because the props still hold the account
      // from before the save.
      const saved = (await readSettings())?.user;
      if (saved) onSaved?.(saved, answer?.features, answer?.help_section);
      onClose();
    },
  });
  // The event runs the same save as the button.
  useAppEvent(EventSubscription.PedigreeSettings, () => void save());

  async function pick() {
    const picked = await OpenImagePicker();
    // A cancelled pick keeps the logo shown so far.
    if (picked) setPhoto(picked);
  }

  // Drops a photo picked earlier too, as it would win over the flag both on screen and in the
  // request. The flag stays set if another photo is picked later, which does no harm for the same
  // reason.
  function remove() {
    setPhoto(null);
    setLogoRemoved(true);
  }

  return (
    <KeyboardScroll contentContainerStyle={pageStyles.content}>
      <LogoPicker
        disabled={isSaving}
        path={photo?.path ?? (isLogoRemoved ? '' : user.pedigree_logo?.path)}
        onPick={() => void pick()}
        onRemove={remove}
      />
      <CardFrame style={pageStyles.card}>
        <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={pageStyles.heading}>
          Rabbitry Information
        </AppText>
        {rabbitryFields.map(({ field, label, placeholder, isLong }) => (
          <AppTextInput
            key={field}
            isNew
            label={label}
            multiline={isLong}
            placeholder={placeholder}
            value={info[field] ?? ''}
            onChangeText={(text) => change({ [field]: text })}
          />
        ))}
      </CardFrame>
      <FormButton isProgress={isSaving && !isUploading} title="Save" onPress={() => void save()} />
      <UploadingOverlay visible={isUploading} />
    </KeyboardScroll>
  );
}
