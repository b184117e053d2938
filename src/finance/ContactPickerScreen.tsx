import { MasterView } from '#/ui/core/MasterView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { ContactPickerModal } from './ContactPickerModal';

/** The choice of a contact as a screen of its own. */
export const ContactPickerScreen = ({ navigation, route }: ScreenProps<'ContactPicker'>) => (
  <MasterView>
    <ContactPickerModal isScreen {...route.params} closeModal={navigation.goBack} />
  </MasterView>
);
