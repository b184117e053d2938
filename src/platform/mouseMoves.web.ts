import type { Movable } from './mouseMoves';

const pointsOfLine = 16;

/**
 * The wheel moves the element's content, and zooms it with Ctrl. Browsers report a pinch on a trackpad like that, too.
 */
export function followMouse(element: unknown, content: Movable): () => void {
  if (!(element instanceof HTMLElement)) return () => {};

  function turn(event: WheelEvent) {
    event.preventDefault();
    const unit = event.deltaMode === WheelEvent.DOM_DELTA_LINE ? pointsOfLine : 1;
    if (!event.ctrlKey && !event.metaKey) return content.moveBy(-event.deltaX * unit, -event.deltaY * unit);
    const { left, top } = (element as HTMLElement).getBoundingClientRect();
    const around = { x: event.clientX - left, y: event.clientY - top };
    content.scaleBy(Math.exp((-event.deltaY * unit) / 200), around);
  }

  /** The browser scrolls the element to what the Tab key has focused. This moves the content instead. */
  function scroll() {
    const { scrollLeft, scrollTop } = element as HTMLElement;
    if (!scrollLeft && !scrollTop) return;
    (element as HTMLElement).scrollTo(0, 0);
    content.moveBy(-scrollLeft, -scrollTop);
  }

  /** The browser can't scroll to a focused element above or to the left, so the content is moved there. */
  function focus({ target }: FocusEvent) {
    if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return;
    const [frame, place] = [element as HTMLElement, target].map((box) => box.getBoundingClientRect());
    if (!frame || !place) return;
    const margin = 20;
    const [x, y] = [frame.left - place.left, frame.top - place.top].map((way) =>
      way > 0 ? way + margin : 0,
    );
    if (x || y) content.moveBy(x ?? 0, y ?? 0);
  }

  element.addEventListener('focusin', focus);
  element.addEventListener('wheel', turn, { passive: false });
  element.addEventListener('scroll', scroll);
  return () => {
    element.removeEventListener('focusin', focus);
    element.removeEventListener('wheel', turn);
    element.removeEventListener('scroll', scroll);
  };
}
