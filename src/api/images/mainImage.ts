import { blankImage, type ImageRef } from './ImageRef';

/** The main picture stays the main one as long as the record has it; then the first one takes its place. */
export const mainImage = (images: readonly ImageRef[], before: ImageRef | null | undefined): ImageRef =>
  images.find(({ path }) => path === before?.path) ?? images[0] ?? blankImage;
