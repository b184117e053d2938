import type { Kit } from '#/api/kits/Kit';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { readWeight } from '#/core/weights/readWeight';
import { weightText } from '#/core/weights/weightText';
import { isInPounds, latestOf } from '#/kits/weighings';
import { palette } from '#/ui/core/palette';

type Mark = { icon: string; color: string; isShown: (kit: Kit, isAway: boolean) => boolean };

const marks: Mark[] = [
  { icon: 'cut', color: '#DC143C', isShown: ({ culled }) => Boolean(culled) },
  { icon: 'dollar-sign', color: palette.primary, isShown: ({ sold_at }) => Boolean(sold_at) },
  { icon: 'venus-mars', color: palette.info, isShown: ({ improved }) => Boolean(improved) },
  { icon: 'archive', color: palette.archived, isShown: ({ archived }) => Boolean(archived) },
  {
    icon: 'utensils',
    color: palette.loss,
    isShown: (kit) => isMissing(kit) && !kit.death_reason,
  },
  { icon: 'heart', color: palette.danger, isShown: (kit) => isMissing(kit) && Boolean(kit.death_reason) },
  {
    icon: 'copy',
    color: palette.warning,
    isShown: ({ foster, culled }, isAway) => Boolean(foster) && !(isAway && culled),
  },
];

const hasGone = ({ improved, alive }: Kit) => improved === 0 && alive === 0;

/** No other mark says why the kit has gone. */
const isMissing = (kit: Kit) => hasGone(kit) && kit.archived !== 1 && !kit.culled && !kit.sold_at;

/** The signs of what has become of a kit. */
export const marksOf = (kit: Kit, isAway: boolean) => marks.filter(({ isShown }) => isShown(kit, isAway));

/** What has become of a kit, in a word; empty for one that simply lives in its litter. */
export function statusOf(kit: Kit, isButcheringTold: boolean): string {
  if (kit.sold_at) return 'Sold';
  if (kit.death_reason) return 'Died';
  if (kit.archived === 1) return 'Archived';
  if (isButcheringTold && !kit.culled && hasGone(kit)) return 'Butchred';
  if (kit.culled === 1) return 'Culled';
  if (kit.foster === 1) return 'Foster';
  return kit.improved ? 'Transformed to breeder' : '';
}

/** What the kit weighed last, with the unit; null for a kit that was never weighed. */
export function weightOf(kit: Kit): string | null {
  const latest = latestOf(kit, kit.weight);
  if (latest === undefined) return null;
  if (isInPounds(kit)) return weightText(latest, true);
  const unit = kit.weight_unit_short ?? GlobalSettings.WeightUnit ?? '';
  return `${readWeight(latest).toFixed(2)} ${unit.toUpperCase()}`.trimEnd();
}
