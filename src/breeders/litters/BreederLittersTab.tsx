import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { Breeder } from '#/api/breeders/Breeder';
import { PlainPart } from '#/ui/core/PlainPart';

export type BreederLittersTabProps = {
  navigation: AppNavigation;
  breeder: Breeder;
};

/** Not built yet. */
export function BreederLittersTab(_props: BreederLittersTabProps) {
  return <PlainPart title="BreederLittersTab" />;
}
