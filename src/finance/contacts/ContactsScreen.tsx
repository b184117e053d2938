import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Contact } from '#/api/finance/Contact';
import { LedgerService } from '#/api/finance/LedgerService';
import { ContactFilter, ContactSorting } from '#/core/enums/listChoices';
import { SwipeActionType } from '#/core/enums/recordActions';
import { usePagedList } from '#/core/hooks/usePagedList';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { FinanceHeader } from '#/finance/FinanceHeader';
import { useRemoval } from '#/finance/useRemoval';
import { useAppSelector } from '#/state/store';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { MasterView } from '#/ui/core/MasterView';
import { ActionConfirmationModal } from '#/ui/dialogs/ActionConfirmationModal';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { ListSearch } from '#/ui/lists/ListSearch';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import { PagedList } from '#/ui/lists/PagedList';
import { SortPicker } from '#/ui/lists/SortPicker';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { ContactCard } from './ContactCard';
import { type ContactQuestion, contactSource } from './contactSource';
import { saveContact } from './saveContact';

/** The customers, vendors and leads of the rabbitry. */
export function ContactsScreen({ navigation, route }: ScreenProps<'Contacts'>) {
  const { financeEdit, financeDelete } = useAppSelector((state) => state.hideView);
  const [question, setQuestion] = useState<ContactQuestion>({
    search: '',
    filter: route.params?.type ?? ContactFilter.Enum.All,
    sorting: ContactSorting.Enum.DateDescending,
  });
  const ask = (change: Partial<ContactQuestion>) => setQuestion((before) => ({ ...before, ...change }));
  const list = usePagedList(contactSource, question);
  const [isFiltering, setFiltering] = useState(false);
  const isArchive = question.filter === ContactFilter.Enum.Archived;

  const removal = useRemoval<Contact, unknown>({
    remove: ({ id }) => LedgerService.deleteContact(id),
    archive: (contact) => saveContact(contact, (newest) => ({ ...newest, archived: 1 })),
    restore: (contact) => saveContact(contact, (newest) => ({ ...newest, archived: 0 })),
    onDone({ id }) {
      list.takeOut(id);
      list.reload();
    },
  });

  const openEditor = (contact?: Contact) =>
    navigation.navigate('CreateOrUpdateContact', {
      contact,
      loadContact(saved) {
        // A changed contact keeps its place, and the user theirs.
        if (contact && saved) list.change(contact.id, saved);
        else list.reload();
      },
    });

  const renderRow = (contact: Contact) => {
    const leaving = isArchive
      ? { type: SwipeActionType.UnArchive, onPress: () => removal.askToRestore(contact) }
      : { type: SwipeActionType.Archive, onPress: () => removal.askToArchive(contact) };
    const editAction = { type: SwipeActionType.Edit, onPress: () => openEditor(contact) };
    const deleteAction = { type: SwipeActionType.Delete, onPress: () => removal.askToDelete(contact) };
    return (
      <ContactCard
        key={contact.id}
        contact={contact}
        leftActions={[financeEdit && leaving]}
        rightActions={[financeEdit && editAction, financeDelete && deleteAction]}
      />
    );
  };

  return (
    <MasterView>
      <FinanceHeader
        help={GlobalSettings.HelpSection?.finance_contacts_help}
        title={isArchive ? 'Contacts - Archived' : 'Contacts'}
        onBack={navigation.goBack}
      />
      <ListSearch
        ground="green"
        onCancel={() => ask({ search: '' })}
        onSearch={(search) => search.trim() && ask({ search })}
      />
      <ListToolbar
        sort={{
          items: ContactSorting.Types,
          selectedItem: question.sorting,
          onChange: (sorting) => ask({ sorting }),
        }}
        onFilter={() => setFiltering(true)}
      />
      <PagedList
        contentStyle={styles.rows}
        empty={question.search || isArchive ? 'No contacts found!' : 'No contacts yet!'}
        emptyInfo={!question.search && !isArchive}
        list={list}
        refused={false}
        renderRow={renderRow}
      />
      {financeEdit && <QuickActionButton onPress={() => openEditor()} />}

      <SortPicker
        isNewUi
        items={ContactFilter.Types}
        modalVisible={isFiltering}
        selectedItem={question.filter}
        title="Filter By"
        onChange={(filter) => ask({ filter })}
        onClose={() => setFiltering(false)}
      />
      <ActionConfirmationModal {...removal.leaving} hidesOtherAction={!(financeEdit && financeDelete)} />
      <DeleteConfirmationModal
        {...removal.restoring}
        highlightMessage={null}
        message={`unarchive ${removal.restoring.highlightMessage}?`}
      />
    </MasterView>
  );
}

const styles = StyleSheet.create({ rows: { paddingTop: 0 } });
