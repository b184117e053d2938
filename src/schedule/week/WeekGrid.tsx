import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PlainPart } from '#/ui/core/PlainPart';

export type WeekGridProps = {
  navigation: AppNavigation;
};

/** Not built yet. */
export function WeekGrid(_props: WeekGridProps) {
  return <PlainPart title="WeekGrid" />;
}
