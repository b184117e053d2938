/** Only a browser's page can be closed by a slip. */
export function holdPage(): () => void {
  return () => {};
}
