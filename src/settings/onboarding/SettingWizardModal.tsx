import type { User } from '#/core/settings/UserSettings';
import { PlainPart } from '#/ui/core/PlainPart';

export type SettingWizardModalProps = {
  user: User;
  AfterSave: () => void;
  closeModal: () => void;
};

/** Not built yet. */
export function SettingWizardModal(_props: SettingWizardModalProps) {
  return <PlainPart title="SettingWizardModal" />;
}
