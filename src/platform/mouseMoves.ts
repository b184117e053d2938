export type Movable = {
  moveBy(x: number, y: number): void;
  scaleBy(factor: number, around: { x: number; y: number }): void;
};

/** Phones have no mouse. */
export function followMouse(_element: unknown, _content: Movable): () => void {
  return () => {};
}
