/** A browser can't be shaken. */
export function onShake(_listener: () => void): () => void {
  return () => {};
}
