import type { Contact } from '#/api/finance/Contact';
import { LedgerService } from '#/api/finance/LedgerService';
import { accepted } from '#/core/requests/Answer';
import { saveContact } from './saveContact';

test('a contact that only the archive lists is brought back', async () => {
  const contact = { id: 5, name: 'Ann', archived: 1 } as Contact;
  jest
    .spyOn(LedgerService, 'getContacts')
    .mockImplementation(async (query) =>
      accepted({ contacts: (query as { archived?: boolean }).archived ? [contact] : [] }),
    );
  const update = jest.spyOn(LedgerService, 'updateContact').mockResolvedValue(accepted(contact));
  await saveContact(contact, (newest) => ({ ...newest, archived: 0 }));
  expect(update).toHaveBeenCalledWith({ ...contact, archived: 0 });
});
