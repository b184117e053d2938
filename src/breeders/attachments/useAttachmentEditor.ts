import { useState } from 'react';

import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import { defaultPicture } from '#/api/images/defaultPicture';
import type { Id } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { useSave } from '#/core/hooks/useSave';
import { pickFile, type PickedFile } from '#/core/pickFile';
import { applyEdit } from '#/core/records/applyEdit';
import type { Edit } from '#/core/records/Edit';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { useEdit } from '#/core/records/useEdit';
import { alertRefusal, isErrorShown } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import { takePhoto } from '#/platform/photoLibrary';
import { attachmentSource } from './attachmentSource';

const largestSize = 1024 * 1024;
const unreadable = "The photo or file couldn't be opened.";
const refused = "Quillmere may not use the camera. You can allow it in the phone's settings.";
const pictureTypes = ['image/jpeg', 'image/png', 'image/jpg'];

type Options = {
  /** The breeder that gets a new attachment. */
  associatedId: Id;
  /** The attachment to edit. Its file stays. */
  attachment?: Attachment;
  /** The server has it. */
  onSaved: () => void;
};

const textsOf = (attachment?: Attachment) => ({
  title: attachment?.title ?? '',
  description: attachment?.description ?? '',
});

const saveAttachment = ({ id, title }: Attachment, breederId: Id, edit: Edit<ReturnType<typeof textsOf>>) =>
  readModifyWrite(
    {
      record: `attachment ${id}`,
      ask: () =>
        findListed(
          id,
          attachmentSource,
          [title ?? '', ''].map((search) => ({ breederId, search, sorting: 'Title (asc)' })),
        ),
      send: (texts: ReturnType<typeof textsOf>) => BreederService.updateAttachment(id, texts),
    },
    (newest) => applyEdit(textsOf(newest), edit),
  );

/** Uploads a document of a breeder, or changes its texts. */
export function useAttachmentEditor({ associatedId, attachment, onSaved }: Options) {
  const { entries, edit, change } = useEdit(() => textsOf(attachment));
  const { title, description } = entries;
  const [file, setFile] = useState<PickedFile | null>(null);
  const isTooLarge = file !== null && file.size > largestSize;

  async function take(choose: () => Promise<PickedFile | null>) {
    try {
      const chosen = await choose();
      if (chosen) setFile(chosen);
    } catch (error) {
      console.warn('No file was chosen.', error);
      AppAlert.show('Failed', unreadable);
    }
  }

  async function photograph(): Promise<PickedFile | null> {
    const photo = await takePhoto(() => AppAlert.show('Failed', refused));
    return photo && { uri: photo.path, type: photo.mime, name: 'photo.jpg', size: photo.size };
  }

  const { save, isSaving } = useSave({
    request() {
      if (attachment) return saveAttachment(attachment, associatedId, edit);
      const { uri, type, name } = file ?? { uri: '', type: '', name: '' };
      return BreederService.addAttachment({
        title,
        associated_id: associatedId,
        description,
        associated_type: 'breeder',
        file: { uri, type, name },
      });
    },
    onRefused(answer) {
      if (attachment) alertRefusal(answer);
      else if (!isErrorShown(answer))
        AppAlert.show(
          'Upload failed',
          ['File unable to upload', refusalText(answer)].filter(Boolean).join('\n'),
        );
    },
    after() {
      if (!attachment) AppAlert.show('Success', 'File Upload successfully');
      onSaved();
    },
  });

  const isPicture = file !== null && pictureTypes.includes(file.type);
  return {
    isEditing: attachment !== undefined,
    title,
    setTitle: (text: string) => change({ title: text }),
    description,
    setDescription: (text: string) => change({ description: text }),
    fileName: file?.name,
    /** The address of the picture to show. */
    preview: isPicture ? file.uri : (attachment?.thumbnail ?? defaultPicture),
    isTooLarge,
    takePhoto: () => take(photograph),
    pickFile: () => take(() => pickFile({ kind: 'any' })),
    canSave: Boolean(title && (attachment || file)) && !isTooLarge && !isSaving,
    save: () => save(),
    isSaving,
  };
}
