import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PlainPart } from '#/ui/core/PlainPart';

export type NotificationsModalProps = {
  navigation: AppNavigation;
  closeModal: () => void;
};

/** Not built yet. */
export function NotificationsModal(_props: NotificationsModalProps) {
  return <PlainPart title="NotificationsModal" />;
}
