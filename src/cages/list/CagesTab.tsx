/*
 * Lists the cages page by page with search, marking, renaming, deletion and a menu for each cage.
 * A long press marks a cage; while marks exist, the toolbar offers to rename or delete the marked
 * ones. The menu first remembers its cage, and choosing a row then opens the matching form for it.
 * Every change ends in `list.reload`, either directly or through the cage event.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Cage } from '#/api/cages/Cage';
import { CageCardService } from '#/api/cages/CageCardService';
import type { Paged } from '#/api/records';
import { type CageForm, CageFormSheet } from '#/cages/forms/CageFormSheet';
import { NameCagesForm } from '#/cages/forms/NameCagesForm';
import { EventSubscription } from '#/core/events';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { usePagedList } from '#/core/hooks/usePagedList';
import { alertRefusal } from '#/core/requests/refusal';
import { useAppSelector } from '#/state/store';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { ListSearch } from '#/ui/lists/ListSearch';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import { PagedList } from '#/ui/lists/PagedList';
import { SelectionButtons } from '#/ui/lists/SelectionButtons';
import { useMarkedDeletion } from '#/ui/lists/useMarkedDeletion';
import { useRowMarks } from '#/ui/lists/useRowMarks';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { CageCard } from './CageCard';

type CagesTabProps = {
  navigation: AppNavigation;
};

/**
 * Used both by the pager and in the request; the two must agree. For example, 23 cages arrive as
 * pages of 10, 10 and 3.
 */
const pageSize = 10;

const source: PagedSource<Cage, string, { cages?: Paged<Cage> }> = {
  pageSize,
  endThreshold: 1,
  // The search text is the key of the list, so it arrives here with each page request. The order
  // by name is the same for all pages.
  ask: (searchQuery, page) =>
    CageCardService.getAllCage({ page, perPage: pageSize, searchQuery, order: 'name|asc' }),
  // `cages` may be absent from the answer, in which case the page is undefined.
  pageOf: ({ cages }) => cages,
  onRefused: (answer) => alertRefusal(answer),
};

/**
 * Each label is also the key by which `CageFormSheet` picks its form: 'Sell' opens
 * `CageSellModal`. A new row therefore needs an entry there first, which the `CageForm` type
 * enforces.
 */
const menu: { label: CageForm; icon: string }[] = [
  { label: 'Weight', icon: 'balance-scale' },
  { label: 'Sell', icon: 'dollar-sign' },
  { label: 'Butcher', icon: 'utensils' },
];

/** The cages of the rabbitry and what can be done with the kits of each. */
export function CagesTab({ navigation }: CagesTabProps) {
  // While this is falsy, pressing the menu button of a cage does nothing.
  const { rabbitEdit } = useAppSelector((state) => state.hideView);
  // Submitting blank text leaves the current search in place; only cancelling empties it. It also
  // decides whether an empty list says that nothing was found or that there are no cages yet.
  const [search, setSearch] = useState('');
  const list = usePagedList(source, search);
  const marks = useRowMarks(list.rows, list.edition);
  // The cage whose menu is open; null keeps the menu closed.
  const [menuOf, setMenuOf] = useState<Cage | null>(null);
  // Holds its own reference to the cage, so the form stays open after the menu closes and `menuOf`
  // returns to null.
  const [form, setForm] = useState<{ form: CageForm; cage: Cage } | null>(null);
  /** Those that get one name: the list may forget its marks meanwhile. */
  const [named, setNamed] = useState<readonly Cage[] | null>(null);
  // Lives here and not in the form, which is unmounted whenever `named` is null; closing the sheet
  // doesn't clear it.
  const [name, setName] = useState('');

  // The screen with the kits of one cage publishes this after a kit action, since counts and
  // weights in this list may have changed.
  useAppEvent(EventSubscription.CageCardEvents, list.reload);

  // The deletion question works with records that have a `given_id`, so the toolbar passes each
  // cage's name under that key: cage 7 named B7 goes in as id 7 with `given_id` 'B7'.
  const deletion = useMarkedDeletion({
    // Only the ids reach the service, all in one request.
    remove: (ids) => CageCardService.deleteCage({ cages: ids }),
    message: 'Deleted the following Cage?',
    success: 'Kits deleted successfully',
    onDeleted: list.reload,
  });

  return (
    <View style={styles.space}>
      <ListSearch
        onCancel={() => setSearch('')}
        onSearch={(text: string) => text.trim() && setSearch(text)}
      />
      <ListToolbar title="Cage">
        {marks.isMarking && (
          <SelectionButtons
            things="cages"
            onDelete={() => deletion.ask(marks.marked.map(({ id, name }) => ({ id, given_id: name })))}
            onEdit={() => setNamed(marks.marked)}
          />
        )}
      </ListToolbar>
      <PagedList
        contentStyle={styles.rows}
        empty={search ? 'No cages found!' : 'No cages yet!'}
        emptyInfo={!search && 'A cage appears here as soon as a kit has one'}
        list={list}
        refused={false}
        renderRow={(cage) => (
          <CageCard
            cage={cage}
            isMarked={marks.isMarked(cage)}
            onLongPress={() => marks.toggle(cage)}
            onMenuPress={() => rabbitEdit && setMenuOf(cage)}
            onOpen={() => navigation.navigate('CageCardsKitsDetailes', { cage })}
            onPress={marks.isMarking ? () => marks.toggle(cage) : undefined}
          />
        )}
      />

      <ActionMenuSheet
        rows={menu.map(({ label, icon }) => ({
          icon,
          label,
          // Runs while `menuOf` still holds the cage; the check keeps a form from opening without
          // one.
          onPress: () => menuOf && setForm({ form: label, cage: menuOf }),
        }))}
        subject={menuOf && `Cage # ${menuOf.name}`}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <CageFormSheet afterSave={list.reload} open={form} onClose={() => setForm(null)} />
      <BottomSheet
        backCloses={false}
        backdropCloses={false}
        height={0.4}
        visible={named !== null}
        onClose={() => setNamed(null)}
      >
        {named && (
          <NameCagesForm
            afterSave={list.reload}
            cages={named.map(({ id }) => id)}
            closeModal={() => setNamed(null)}
            name={name}
            onChangeName={setName}
          />
        )}
      </BottomSheet>
      <DeleteConfirmationModal {...deletion.question} />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  rows: { paddingTop: 0 },
});
