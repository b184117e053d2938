/** Only browsers have a focus that a window gives back. */
export function returnFocusInPlace() {}
