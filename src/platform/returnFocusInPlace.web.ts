/**
 * Call it before a window opens. When the window closes, what has the focus now gets it back, and the page must not
 * scroll there: a list may by then use the pressed button's row for a record far below.
 */
export function returnFocusInPlace() {
  const element = document.activeElement;
  if (!(element instanceof HTMLElement)) return;
  element.focus = (options) => HTMLElement.prototype.focus.call(element, { ...options, preventScroll: true });
}
