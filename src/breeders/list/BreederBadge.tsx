import type { ComponentType } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { sexColor } from '#/breeders/sexColor';
import {
  ArchivedStatusIcon,
  BredStatusIcon,
  ButcheredStatusIcon,
  CulledStatusIcon,
  DiedStatusIcon,
  SoldStatusIcon,
} from '#/images/icons/StatusIcons';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { StatusBadge } from '#/ui/lists/StatusBadge';

type Badge = {
  label: string;
  Icon: ComponentType<{ fill: string; width: number; height: number }>;
  color?: string;
  isShown: (breeder: Breeder) => boolean;
};

const badges = {
  sold: {
    label: 'Sold',
    Icon: SoldStatusIcon,
    color: ThemeConstants.PRIMARY_GREEN,
    isShown: ({ sold_at }) => Boolean(sold_at),
  },
  died: {
    label: 'Died',
    Icon: DiedStatusIcon,
    color: ThemeConstants.DIED_COLOR,
    isShown: ({ died }) => died === 1,
  },
  archived: {
    label: 'Archived',
    Icon: ArchivedStatusIcon,
    color: '#6f7680',
    isShown: ({ archived }) => archived === 1,
  },
  butchered: {
    label: 'Butchred',
    Icon: ButcheredStatusIcon,
    color: ThemeConstants.BUTCHER_COLOR,
    isShown: ({ butchered }) => butchered === 1,
  },
  culled: {
    label: 'Culled',
    Icon: CulledStatusIcon,
    color: '#DC143C',
    isShown: ({ culled }) => culled === 1,
  },
  bred: { label: 'Bred', Icon: BredStatusIcon, isShown: ({ pregnant }) => Boolean(pregnant) },
} satisfies Record<string, Badge>;

const order = {
  own: ['sold', 'died', 'archived', 'butchered', 'culled', 'bred'],
  offered: ['bred', 'died', 'archived', 'butchered', 'sold', 'culled'],
} as const;

/** What has become of a breeder, at the corner of its card: the first that applies. */
export function BreederBadge({ breeder, isOffered }: { breeder: Breeder; isOffered: boolean }) {
  const shown = order[isOffered ? 'offered' : 'own'].find((name) => badges[name].isShown(breeder));
  if (!shown) return null;
  const { label, Icon, color }: Badge = badges[shown];
  return (
    <StatusBadge
      icon={<Icon fill={color ?? sexColor(breeder)} height={38} width={38} />}
      label={label}
      style={{ top: 0, left: 2 }}
    />
  );
}
