import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';

export const ContactNavigationStack = makeStack({
  Contacts: lazyScreen(async () => (await import('#/finance/contacts/ContactsScreen')).ContactsScreen),
  CreateOrUpdateContact: lazyScreen(
    async () => (await import('#/finance/contacts/CreateOrUpdateContactScreen')).CreateOrUpdateContactScreen,
  ),
  Picker: lazyScreen(async () => (await import('#/finance/contacts/PickerScreen')).PickerScreen),
});
