import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PlainPart } from '#/ui/core/PlainPart';

export type AddLitterModalProps = {
  navigation: AppNavigation;
  /** The list that shows the new litter is asked again, on the tab that holds it. */
  loadLitters: (tab?: string) => void;
  closeModal: () => void;
};

/** Not built yet. */
export function AddLitterModal(_props: AddLitterModalProps) {
  return <PlainPart title="AddLitterModal" />;
}
