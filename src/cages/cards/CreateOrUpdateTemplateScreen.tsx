import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function CreateOrUpdateTemplateScreen({ navigation }: ScreenProps<'CreateOrUpdateTemplate'>) {
  return <PlainView navigation={navigation} title="Template" />;
}
