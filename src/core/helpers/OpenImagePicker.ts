import { AppAlert } from '#/core/alerts';
import { pickPhoto, type PickedImage } from '#/platform/photoLibrary';

/**
 * One photo of the device's library as a small portrait, with `crop` cut by the user; a document is whole and large enough
 * to be read. Null when they cancel, and when the photo can't be read, which they are told.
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
