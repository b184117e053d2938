import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { Farm } from '#/api/farms/Farm';
import { PlainPart } from '#/ui/core/PlainPart';

export type FarmModalProps = {
  navigation: AppNavigation;
  seletedFarm: (farm: Farm) => void;
  closeModal: () => void;
};

/** Not built yet. */
export function FarmModal(_props: FarmModalProps) {
  return <PlainPart title="FarmModal" />;
}
