import type { ComponentType } from 'react';

import {
  ArchivedStatusIcon,
  ButcheredStatusIcon,
  CulledStatusIcon,
  DiedStatusIcon,
  SoldStatusIcon,
} from '#/images/icons/StatusIcons';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

export type FateBadge = {
  label: string;
  Icon: ComponentType<{ fill: string; width?: number; height?: number }>;
  color: string;
};

/** How lists mark what has become of an animal or a litter. Each list looks for them in an order of its own. */
export const fateBadges = {
  sold: { label: 'Sold', Icon: SoldStatusIcon, color: ThemeConstants.PRIMARY_GREEN },
  died: { label: 'Died', Icon: DiedStatusIcon, color: ThemeConstants.DIED_COLOR },
  archived: { label: 'Archived', Icon: ArchivedStatusIcon, color: '#6f7680' },
  butchered: { label: 'Butchred', Icon: ButcheredStatusIcon, color: ThemeConstants.BUTCHER_COLOR },
  culled: { label: 'Culled', Icon: CulledStatusIcon, color: '#DC143C' },
} satisfies Record<string, FateBadge>;
