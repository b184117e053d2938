import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import { PlainPart } from '#/ui/core/PlainPart';

export type SharedLedgersNewProps = {
  navigation: AppNavigation;
  /** Whose entries are shown: one of the two. */
  breeder?: Breeder;
  litter?: Litter;
};

/** Not built yet. */
export function SharedLedgersNew(_props: SharedLedgersNewProps) {
  return <PlainPart title="SharedLedgersNew" />;
}
