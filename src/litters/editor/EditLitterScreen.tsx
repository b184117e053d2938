import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { AddLitterModal } from './AddLitterModal';
import { LitterEditorModal } from './LitterEditorModal';

/** Changes the litter with which it is opened, or records a new one. */
export function EditLitterScreen({ navigation, route }: ScreenProps<'EditLitter'>) {
  const { litter, loadLitters = () => {} } = route.params ?? {};
  const form = { as: 'screen', loadLitters, closeModal: navigation.goBack } as const;
  return litter ? (
    <LitterEditorModal {...form} litter={litter} />
  ) : (
    <AddLitterModal {...form} navigation={navigation} />
  );
}
