/** Compares version texts number by number: "3.10.0" is newer than "3.9.1". */
export function isNewerVersion(version: string, than: string): boolean {
  const ours = than.split('.').map(Number);
  const theirs = version.split('.').map(Number);
  for (let i = 0; i < Math.max(ours.length, theirs.length); i++) {
    const difference = (theirs[i] ?? 0) - (ours[i] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}
