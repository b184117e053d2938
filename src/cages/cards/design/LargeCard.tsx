import { FontSizes } from '#/core/enums/cageCards';
import type { CardLayoutProps, DrawSlot } from './CardLayout';
import { LyingCard } from './LyingCard';
import { SlotRows } from './SlotRows';

export function LargeCard({ slot, table }: CardLayoutProps) {
  /** The third place stands in the body, but belongs to the head. */
  const inBody: DrawSlot = (place) => slot(place, place === 3 ? { fontSize: FontSizes.Large } : undefined);
  return (
    <LyingCard foot={table} slot={slot}>
      <SlotRows columns={3} from={3} slot={inBody} to={17} />
    </LyingCard>
  );
}
