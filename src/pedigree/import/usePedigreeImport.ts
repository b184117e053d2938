import { useState } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import type { PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import { AppAlert } from '#/core/alerts';
import { OpenImagePicker } from '#/core/helpers/OpenImagePicker';
import { useSave } from '#/core/hooks/useSave';
import type { UploadFile } from '#/core/requests/formBody';
import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import type { Pedigree } from '#/pedigree/tree/usePedigree';
import type { PickedImage } from '#/platform/photoLibrary';
import { isImportAddress } from './isImportAddress';
import { usePedigreeCopy } from './usePedigreeCopy';

export type PedigreeImport = ReturnType<typeof usePedigreeImport>;

type Options = { subject: PedigreeSubject; pedigree: Pedigree };
/** A pedigree is read from a web page or from a photo. */
type Origin = { url: string } | { file: UploadFile };

const tellUnread = () => AppAlert.show('Import failed', 'We could not read the image you uploaded');

/** Fills a pedigree from elsewhere. What was read is looked at first, and saved or dropped then. */
export function usePedigreeImport({ subject, pedigree }: Options) {
  const { id, isKit } = subject;
  const copy = usePedigreeCopy({ subject, pedigree });
  const [isAsking, setAsking] = useState(false);
  const [url, setUrl] = useState('');
  const [error, setError] = useState('');

  const reading = useSave<Origin, PedigreeTree>({
    request: (origin) =>
      BreederService.importPedigrees({
        breeder_id: id,
        import: 'file' in origin ? origin.file : null,
        url: 'url' in origin ? origin.url : null,
        ocr: 'file' in origin,
        type: isKit ? 'kit' : 'breeder',
      }),
    // Whatever else comes is no pedigree: an empty list, a number, a message.
    isAccepted: (tree) => Boolean(tree?.g1),
    onRefused: tellUnread,
    after: pedigree.setPreview,
  });

  const saving = useSave<PedigreeTree>({
    request: (generations) => BreederService.saveImportPedigrees({ breeder_id: id, generations }),
    after() {
      pedigree.setPreview(null);
      pedigree.getPedigrees();
    },
  });

  async function importFromLink() {
    const fault = !url ? 'Url is required.' : isImportAddress(url) ? '' : 'The provided URL is invalid';
    setError(fault);
    if (fault) return;
    await reading.save({ url });
    setAsking(false);
  }

  async function importImage() {
    const photo = await OpenImagePicker(false, true);
    if (photo) await reading.save({ file: fileOf(photo) });
  }

  return {
    copy,
    copyData: copy.open,
    importLink: () => setAsking(true),
    importImage: () => void importImage(),
    isReading: reading.isSaving,

    /** For the dialog that asks for the address. */
    linkDialog: {
      visible: isAsking,
      value: url,
      error,
      isSaving: reading.isSaving,
      onChangeText(text: string) {
        setUrl(text);
        setError('');
      },
      onSave: () => void importFromLink(),
      onCancel() {
        setAsking(false);
        setError('');
      },
    },

    /** The preview's buttons in the toolbar. They stay until the server has the import, or the user drops it. */
    isSaving: saving.isSaving,
    saveImport: () => pedigree.isPreview && pedigree.tree && void saving.save(pedigree.tree),
    cancelImport: () => pedigree.setPreview(null),
  };
}

/** The photo is a JPEG by now, whatever its name says. */
function fileOf({ path, mime, filename = 'pedigree' }: PickedImage): UploadFile {
  return { uri: path, type: mime, name: `${filename.replace(/\.\w+$/, '')}.jpg` };
}
