import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PlainPart } from '#/ui/core/PlainPart';

export type BreedPlansTabProps = {
  navigation: AppNavigation;
};

/** Not built yet. */
export function BreedPlansTab(_props: BreedPlansTabProps) {
  return <PlainPart title="BreedPlansTab" />;
}
