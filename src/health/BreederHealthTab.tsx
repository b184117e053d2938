import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { Breeder } from '#/api/breeders/Breeder';
import { PlainPart } from '#/ui/core/PlainPart';

export type BreederHealthTabProps = {
  navigation: AppNavigation;
  breeder: Breeder;
  afterSave?: () => unknown;
};

/** Not built yet. */
export function BreederHealthTab(_props: BreederHealthTabProps) {
  return <PlainPart title="BreederHealthTab" />;
}
