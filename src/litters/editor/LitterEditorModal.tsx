import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { Litter } from '#/api/litters/Litter';
import { PlainPart } from '#/ui/core/PlainPart';

export type LitterEditorModalProps = {
  navigation: AppNavigation;
  litter: Litter;
  loadLitters: (tab?: string) => void;
  closeModal: () => void;
};

/** Not built yet. */
export function LitterEditorModal(_props: LitterEditorModalProps) {
  return <PlainPart title="LitterEditorModal" />;
}
