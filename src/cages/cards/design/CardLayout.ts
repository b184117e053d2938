import type { ReactElement } from 'react';

import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import type { FontSizes } from '#/core/enums/cageCards';

/** How a place of the card's head looks in the preview: its value stands there without the field's name. */
export type HeadLook = { fontSize: FontSizes; textCenter?: boolean };

export type DrawSlot = (slot: number, head?: HeadLook) => ReactElement;

/** What arranges the places of a card as the printed one has them. */
export type CardLayoutProps = {
  template: Pick<CageCardTemplate, 'type' | 'orientation' | 'hole'>;
  slot: DrawSlot;
  /** For the layouts that have room for it. */
  table: ReactElement;
};
