import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { Breeder } from '#/api/breeders/Breeder';
import { PlainPart } from '#/ui/core/PlainPart';

export type PedigreeForTabProps = {
  navigation: AppNavigation;
  breeder: Breeder;
};

/** Not built yet. */
export function PedigreeForTab(_props: PedigreeForTabProps) {
  return <PlainPart title="PedigreeForTab" />;
}
