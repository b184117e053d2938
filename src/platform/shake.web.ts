/** Nobody shakes a browser. */
export function onShake(_listener: () => void): () => void {
  return () => {};
}
