/** A browser's app is in no store. */
export async function askForRating(_options: { inApp: boolean }): Promise<boolean> {
  return false;
}
