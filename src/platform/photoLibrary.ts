import { Image } from 'expo-image';
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

export type PickedImage = {
  /** The picture file's local address. */
  path: string;
  /** The picture's content in base64. */
  data: string;
  mime: string;
  width: number;
  height: number;
  filename?: string;
  /** Position of the picture that this one replaces in its strip. */
  orderNumber?: number;
};

export type Box = { width: number; height: number };

/** Records show their portraits small. */
const portraitBox: Box = { width: 300, height: 400 };
/** Enough to read the photo of a receipt or a pedigree, and little enough for a weak network. */
const wholeBox: Box = { width: 2000, height: 2000 };
/** A page can still be read, and stays well below the megabyte that an attachment may have. */
const attachedBox: Box = { width: 1600, height: 1600 };

/**
 * One photo of the library as a JPEG; null when the user cancels. Rejects when it can't be opened or read.
 * Cropping is the system's own step: free on Android, a square on iOS, none in the browser.
 */
export async function pickPhoto({
  crop,
  isDocument,
}: {
  crop: boolean;
  isDocument: boolean;
}): Promise<PickedImage | null> {
  const picked = await ImagePicker.launchImageLibraryAsync({ mediaTypes: 'images', allowsEditing: crop });
  const photo = picked.assets?.[0];
  if (!photo) return null;
  const jpeg = await jpegOf(photo.uri, isDocument ? wholeBox : portraitBox);
  return { ...jpeg, filename: photo.fileName ?? undefined };
}

/**
 * The photo of a document, taken now, as a JPEG; `size` is in bytes. Null when the user cancels, or doesn't let the app
 * use the camera. Rejects when the photo can't be read.
 */
export async function takePhoto(onRefused: () => void): Promise<(PickedImage & { size: number }) | null> {
  const { granted } = await ImagePicker.requestCameraPermissionsAsync();
  if (!granted) {
    onRefused();
    return null;
  }
  const taken = await ImagePicker.launchCameraAsync({ mediaTypes: 'images' });
  const photo = taken.assets?.[0];
  if (!photo) return null;
  const jpeg = await jpegOf(photo.uri, attachedBox);
  return { ...jpeg, size: sizeOf(jpeg) };
}

type PhotoChange = {
  /** Degrees to the right, before the cut. */
  rotation?: number;
  cut?: Box & { originX: number; originY: number };
  /** The photo keeps its proportions and fits in here, unless it is stretched to fill it. */
  box: Box;
  isStretched?: boolean;
};

/** A changed copy as a PNG; `size` is in bytes. */
export async function changePhoto(
  path: string,
  change: PhotoChange,
): Promise<PickedImage & { size: number }> {
  const context = ImageManipulator.manipulate(change.cut ? path : await readSmall(path, change.box));
  if (change.rotation) context.rotate(change.rotation);
  if (change.cut) context.crop(change.cut);
  const changed = await context.renderAsync();
  const png = await save(context, change.isStretched ? change.box : fit(changed, change.box), SaveFormat.PNG);
  return { ...png, filename: png.path.split('/').pop(), size: sizeOf(png) };
}

/** Older versions of Android want the camera and the storage granted before a picker opens. */
export async function askPhotoPermissions(): Promise<boolean> {
  const camera = await ImagePicker.requestCameraPermissionsAsync();
  const storage = await ImagePicker.requestMediaLibraryPermissionsAsync();
  return camera.granted && storage.granted;
}

/** Reads a photo no larger than needed: those of the newest cameras don't fit into an older phone's memory. */
const readSmall = (path: string, { width, height }: Box) =>
  Image.loadAsync(path, { maxWidth: width, maxHeight: height });

/** The largest size within the box that keeps the proportions; a small photo isn't blown up. */
function fit({ width, height }: Box, box: Box): Box {
  const factor = Math.min(1, box.width / width, box.height / height);
  return { width: Math.round(width * factor), height: Math.round(height * factor) };
}

async function jpegOf(path: string, box: Box): Promise<PickedImage> {
  const loaded = await readSmall(path, box);
  return save(ImageManipulator.manipulate(loaded), fit(loaded, box), SaveFormat.JPEG);
}

/** The bytes that the base64 text stands for. */
function sizeOf({ data }: PickedImage): number {
  const padding = data.endsWith('==') ? 2 : Number(data.endsWith('='));
  return (data.length / 4) * 3 - padding;
}

type Context = ReturnType<typeof ImageManipulator.manipulate>;

async function save(context: Context, size: Box, format: SaveFormat): Promise<PickedImage> {
  const photo: ImageRef = await context.resize(size).renderAsync();
  const { uri, base64 = '', width, height } = await photo.saveAsync({ format, compress: 0.8, base64: true });
  photo.release();
  return { path: uri, data: base64, mime: `image/${format}`, width, height };
}
