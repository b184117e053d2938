type Box = { left: number; top: number; width: number; height: number };

/** The part of the window that the device leaves free. `top` and `bottom` are counted from the window's top. */
type Window = { width: number; top: number; bottom: number };

export type ListPlace = { left: number; top: number; width: number; maxHeight: number };

const gap = 4;
// Beneath a narrow field the list is still wide enough to be read.
const narrowest = 120;
const highest = 300;

/** Where the list of a field opens: below it, or above where there is more room, and always inside the window. */
export function listPlace(field: Box, listHeight: number, window: Window): ListPlace {
  const wanted = Math.min(listHeight, highest);
  const foot = field.top + field.height + gap;
  const below = window.bottom - gap - foot;
  const above = field.top - 2 * gap - window.top;
  const isBelow = below >= wanted || below >= above;
  const maxHeight = Math.min(wanted, isBelow ? below : above);
  const width = Math.max(field.width, narrowest);
  return {
    left: Math.max(gap, Math.min(field.left, window.width - width - gap)),
    top: isBelow ? foot : field.top - gap - maxHeight,
    width,
    maxHeight,
  };
}
