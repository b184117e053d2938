import type { ComponentType } from 'react';

import {
  ArchivedStatusIcon,
  ButcheredStatusIcon,
  CulledStatusIcon,
  DiedStatusIcon,
  SoldStatusIcon,
} from '#/images/icons/StatusIcons';
import { palette } from '#/ui/core/palette';

export type FateBadge = {
  label: string;
  Icon: ComponentType<{ fill: string; width?: number; height?: number }>;
  color: string;
};

/** How lists mark what has become of an animal or a litter. Each list looks for them in an order of its own. */
export const fateBadges = {
  sold: { label: 'Sold', Icon: SoldStatusIcon, color: palette.primary },
  died: { label: 'Died', Icon: DiedStatusIcon, color: palette.danger },
  archived: { label: 'Archived', Icon: ArchivedStatusIcon, color: '#6f7680' },
  butchered: { label: 'Butchred', Icon: ButcheredStatusIcon, color: palette.loss },
  culled: { label: 'Culled', Icon: CulledStatusIcon, color: '#DC143C' },
} satisfies Record<string, FateBadge>;
