import type { ReactElement } from 'react';

import type { Kit } from '#/api/kits/Kit';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { palette } from '#/ui/core/palette';
import { fateBadges } from '#/ui/lists/fateBadges';
import { StatusBadge } from '#/ui/lists/StatusBadge';

type Badge = { label: string; icon: ReactElement; isShown: (kit: Kit) => boolean };

const place = { width: 38, height: 38 };
const ring = { borderWidth: 2, borderColor: palette.white };
const disc = (icon: string, color: string) => (
  <IconBadge color={color} icon={icon} iconSize={15} size={34} style={ring} />
);

const fate = (name: keyof typeof fateBadges, isShown: Badge['isShown'], color?: string): Badge => {
  const { label, Icon, color: usual } = fateBadges[name];
  return { label, icon: <Icon {...place} fill={color ?? usual} />, isShown };
};

const sold = (color: string) => fate('sold', ({ sold_at }) => Boolean(sold_at), color);
const gone = [
  fate('died', ({ death_reason }) => Boolean(death_reason)),
  fate('archived', ({ archived }) => archived === 1, palette.undone),
  fate('culled', ({ culled }) => culled === 1),
];
const foster = (color: string): Badge => ({
  label: 'Foster',
  icon: disc('copy', color),
  isShown: (kit) => kit.foster === 1,
});

const badges: Record<'listing' | 'cage', Badge[]> = {
  listing: [
    sold(palette.undone),
    ...gone,
    fate('butchered', ({ alive, is_butchered }) => alive === 0 && is_butchered === 1),
    foster(palette.fainter),
  ],
  cage: [
    sold(palette.primary),
    ...gone,
    {
      label: 'Butchred',
      icon: disc('utensils', palette.danger),
      isShown: ({ improved, alive }) => improved === 0 && alive === 0,
    },
    {
      label: 'Bred',
      icon: disc('venus-mars', palette.buck),
      isShown: ({ improved }) => improved === 1,
    },
    foster(palette.warning),
  ],
};

/** What has become of a kit, at the corner of its card: the first that applies. */
export function KitBadge({ kit, host }: { kit: Kit; host: 'listing' | 'cage' }) {
  const badge = badges[host].find(({ isShown }) => isShown(kit));
  if (!badge) return null;
  // In a cage it matters most that a kit is kept for breeding, whatever else became of it.
  const label = host === 'cage' && kit.improved === 1 ? 'Bred' : badge.label;
  return <StatusBadge icon={badge.icon} label={label} style={{ top: 0, left: 2 }} />;
}
