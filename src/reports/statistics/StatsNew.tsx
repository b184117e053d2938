import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { Id } from '#/api/records';
import { PlainPart } from '#/ui/core/PlainPart';

export type StatsNewProps = {
  navigation: AppNavigation;
  /** Of a breeder, or of a litter. */
  id: Id;
  isFromLitter?: boolean;
};

/** Not built yet. */
export function StatsNew(_props: StatsNewProps) {
  return <PlainPart title="StatsNew" />;
}
