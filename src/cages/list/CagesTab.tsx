import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PlainPart } from '#/ui/core/PlainPart';

export type CagesTabProps = {
  navigation: AppNavigation;
};

/** Not built yet. */
export function CagesTab(_props: CagesTabProps) {
  return <PlainPart title="CagesTab" />;
}
