import { pickPhoto } from '#/platform/photoLibrary';

/** One photo of the device's library, cut to size by the user unless told otherwise; null when they cancel. */
export function OpenImagePicker(crop = true) {
  return pickPhoto({ crop });
}
