export type Size = { width: number; height: number };
export type Point = { x: number; y: number };

/** How content lies in its frame: where its upper left corner stands, and how large it is drawn. */
export type ZoomPlace = Point & { zoom: number };

/** The nearest place in which the content fills the frame, or is centred where it is smaller. */
export function boundPlace({ x, y, zoom }: ZoomPlace, frame: Size, content: Size): ZoomPlace {
  const within = (offset: number, room: number) =>
    room >= 0 ? room / 2 : Math.min(0, Math.max(room, offset));
  return {
    x: within(x, frame.width - content.width * zoom),
    y: within(y, frame.height - content.height * zoom),
    zoom,
  };
}

/** Draws the content larger or smaller; what lies under the point stays there. */
export function zoomAround(place: ZoomPlace, zoom: number, { x, y }: Point): ZoomPlace {
  const change = zoom / place.zoom;
  return { x: x - (x - place.x) * change, y: y - (y - place.y) * change, zoom };
}
