import type { CardLayoutProps } from './CardLayout';
import { LyingCard } from './LyingCard';
import { SlotRows } from './SlotRows';

export function LargeCard({ slot, table }: CardLayoutProps) {
  return (
    <LyingCard foot={table} slot={slot}>
      <SlotRows columns={3} from={3} slot={slot} to={17} />
    </LyingCard>
  );
}
