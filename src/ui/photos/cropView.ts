export type PictureSize = { width: number; height: number };

/** How a picture lies under the square crop frame. */
export type CropView = {
  /** How far its middle lies to the right of the frame's, and below it. */
  x: number;
  y: number;
  /** 1 fills the frame with the shorter side. */
  zoom: number;
};

export const wholeView: CropView = { x: 0, y: 0, zoom: 1 };

const largestZoom = 6;

/** Points on the screen for each pixel of the picture. */
const scaleOf = ({ width, height }: PictureSize, frame: number, zoom: number) =>
  (frame / Math.min(width, height)) * zoom;

export function shownSize(picture: PictureSize, frame: number, zoom: number): PictureSize {
  const scale = scaleOf(picture, frame, zoom);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** The nearest view in which the picture still fills the frame. */
export function filledView({ x, y, zoom }: CropView, picture: PictureSize, frame: number): CropView {
  const near = Math.min(largestZoom, Math.max(1, zoom));
  const { width, height } = shownSize(picture, frame, near);
  const within = (offset: number, side: number) => {
    const room = Math.max(0, (side - frame) / 2);
    return Math.min(room, Math.max(-room, offset));
  };
  return { x: within(x, width), y: within(y, height), zoom: near };
}

/** What lies in the frame, in pixels of the picture. */
export function cutOf({ x, y, zoom }: CropView, picture: PictureSize, frame: number) {
  const scale = scaleOf(picture, frame, zoom);
  const side = Math.floor(frame / scale);
  const origin = (length: number, offset: number) =>
    Math.min(length - side, Math.max(0, Math.round(length / 2 - (frame / 2 + offset) / scale)));
  return {
    originX: origin(picture.width, x),
    originY: origin(picture.height, y),
    width: side,
    height: side,
  };
}
