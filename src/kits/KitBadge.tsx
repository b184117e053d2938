import type { ReactElement } from 'react';

import type { Kit } from '#/api/kits/Kit';
import {
  ArchivedStatusIcon,
  ButcheredStatusIcon,
  CulledStatusIcon,
  DiedStatusIcon,
  SoldStatusIcon,
} from '#/images/icons/StatusIcons';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { StatusBadge } from '#/ui/lists/StatusBadge';

type Badge = { label: string; icon: ReactElement; isShown: (kit: Kit) => boolean };

const place = { width: 38, height: 38 };
const ring = { borderWidth: 2, borderColor: ThemeConstants.WHITE_COLOR };
const disc = (icon: string, color: string) => (
  <IconBadge color={color} icon={icon} iconSize={15} size={34} style={ring} />
);

const sold = (color: string): Badge => ({
  label: 'Sold',
  icon: <SoldStatusIcon {...place} fill={color} />,
  isShown: ({ sold_at }) => Boolean(sold_at),
});
const gone: Badge[] = [
  {
    label: 'Died',
    icon: <DiedStatusIcon {...place} fill={ThemeConstants.DIED_COLOR} />,
    isShown: ({ death_reason }) => Boolean(death_reason),
  },
  {
    label: 'Archived',
    icon: <ArchivedStatusIcon {...place} fill={ThemeConstants.UNDO_COLOR} />,
    isShown: ({ archived }) => archived === 1,
  },
  {
    label: 'Culled',
    icon: <CulledStatusIcon {...place} fill="#DC143C" />,
    isShown: ({ culled }) => culled === 1,
  },
];
const foster = (color: string): Badge => ({
  label: 'Foster',
  icon: disc('copy', color),
  isShown: (kit) => kit.foster === 1,
});

const badges: Record<'listing' | 'cage', Badge[]> = {
  listing: [
    sold(ThemeConstants.UNDO_COLOR),
    ...gone,
    {
      label: 'Butchred',
      icon: <ButcheredStatusIcon {...place} fill={ThemeConstants.BUTCHER_COLOR} />,
      isShown: ({ alive, is_butchered }) => alive === 0 && is_butchered === 1,
    },
    foster(ThemeConstants.SECONDARY_FONT_COLOR),
  ],
  cage: [
    sold(ThemeConstants.PRIMARY_GREEN),
    ...gone,
    {
      label: 'Butchred',
      icon: disc('utensils', ThemeConstants.DIED_COLOR),
      isShown: ({ improved, alive }) => improved === 0 && alive === 0,
    },
    {
      label: 'Bred',
      icon: disc('venus-mars', ThemeConstants.BUCK),
      isShown: ({ improved }) => improved === 1,
    },
    foster(ThemeConstants.WEIGHT_COLOR),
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
