import { AppAlert } from '#/core/alerts';
import { pickPhoto, type PickedImage } from '#/platform/photoLibrary';

/**
 * Lets the user pick a photo from the library. It becomes a small portrait, which the user cuts with `crop`; a document
 * stays large enough to be read. Null when they cancel, or when the photo can't be read, which they are told.
 */
export async function OpenImagePicker(crop = true, isDocument = false): Promise<PickedImage | null> {
  try {
    return await pickPhoto({ crop, isDocument });
  } catch (error) {
    console.warn('No photo was picked.', error);
    AppAlert.show('Failed', "This photo can't be read. Please choose another one.");
    return null;
  }
}
