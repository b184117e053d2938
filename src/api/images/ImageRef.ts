/** A picture of a record. Records hold at most five. */
export type ImageRef = {
  delete: boolean;
  name: string;
  oldImage: string;
  /** The address at which the picture is shown. */
  path: string;
  temp: boolean;
  /** Where the photo lies on the device; only on a picture uploaded during this save. */
  localPath?: string;
};

/** What a record without a picture sends. */
export const blankImage: Readonly<ImageRef> = {
  delete: false,
  name: '',
  oldImage: '',
  path: '',
  temp: false,
};
