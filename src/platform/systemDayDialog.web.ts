/**
 * Rejects rather than resolving with null, which would mean that the user left the dialog.
 */
export function askSystemForDay(_start: Date, _earliest: Date): Promise<Date | null> {
  return Promise.reject(new Error('Only Android has a dialog for days.'));
}
