/** On phones the system's back reaches windows and screens by itself. */
export function followBrowserBack(): () => void {
  return () => {};
}
