import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';

export const ContactNavigationStack = makeStack({
  Contacts: plainScreen('Contacts'),
  CreateOrUpdateContact: plainScreen('Contact'),
  Picker: plainScreen('Select'),
});
