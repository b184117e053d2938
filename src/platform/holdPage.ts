/** Only the page of a browser can be closed by mistake. */
export function holdPage(): () => void {
  return () => {};
}
