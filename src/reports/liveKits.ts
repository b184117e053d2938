import type { Figure } from '#/api/reports/reports';

/** The kits that are left; nothing while either figure is unknown. */
export function liveKits(born: Figure | undefined, died: Figure | undefined) {
  const left = Number.parseInt(String(born), 10) - Number.parseInt(String(died), 10);
  return Number.isNaN(left) ? undefined : left;
}
