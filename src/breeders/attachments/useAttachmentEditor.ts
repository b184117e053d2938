import { useState } from 'react';

import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import { defaultPicture } from '#/api/images/defaultPicture';
import type { Id } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { useSave } from '#/core/hooks/useSave';
import { pickFile, type PickedFile } from '#/core/pickFile';
import { alertRefusal, isAnnounced } from '#/core/requests/refusal';
import { refusalText } from '#/core/requests/refusalText';
import { changePhoto, takePhoto } from '#/platform/photoLibrary';

const largestSize = 1024 * 1024;
const pictureTypes = ['image/jpeg', 'image/png', 'image/jpg'];

type Options = {
  /** The breeder that gets a new attachment. */
  associatedId: Id;
  /** The attachment to edit. Its file stays. */
  attachment?: Attachment;
  /** The server has it. */
  onSaved: () => void;
};

/** Uploads a document of a breeder, or changes its texts. */
export function useAttachmentEditor({ associatedId, attachment, onSaved }: Options) {
  const [title, setTitle] = useState(attachment?.title ?? '');
  const [description, setDescription] = useState(attachment?.description ?? '');
  const [file, setFile] = useState<PickedFile | null>(null);
  const isTooLarge = file !== null && file.size > largestSize;

  /** A camera or picker that fails is no more than one that was closed. */
  async function take(choose: () => Promise<PickedFile | null>) {
    const chosen = await choose().catch(() => null);
    if (chosen) setFile(chosen);
  }

  async function photograph(): Promise<PickedFile | null> {
    const photo = await takePhoto();
    if (!photo) return null;
    const { path, size, filename } = await changePhoto(photo.path, { box: { width: 300, height: 300 } });
    // A browser names its files without an ending.
    return { uri: path, type: 'image/png', name: filename?.endsWith('.png') ? filename : 'photo.png', size };
  }

  const { save, isSaving } = useSave({
    request() {
      if (attachment) return BreederService.updateAttachment(attachment.id, { title, description });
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
      else if (!isAnnounced(answer))
        AppAlert.show('Upload failed', refusalText(answer) ?? 'File unable to upload');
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
    setTitle,
    description,
    setDescription,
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
