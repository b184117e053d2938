import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Ailment } from '#/api/health/Ailment';
import type { Id, Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import type { Answer } from '#/core/requests/Answer';
import { useAppSelector } from '#/state/store';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import type { QuickActionItem } from '#/ui/actions/SpeedDial';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { DateRangePicker } from '#/ui/dates/DateRangePicker';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { ListSearch } from '#/ui/lists/ListSearch';
import { PagedList } from '#/ui/lists/PagedList';
import { ActionMenuSheet, type MenuRow } from '#/ui/sheets/ActionMenuSheet';
import type { HealthCardProps } from './HealthCard';
import type { useHealthRecords } from './useHealthRecords';

type NamedRecord = Pick<Ailment, 'id' | 'name' | 'breeder' | 'kit'>;

/** The name of the animal that a record is about. */
const patientOf = (row: NamedRecord | null) => row?.breeder?.name ?? row?.kit?.given_id;

/** What a card needs to be opened and to have a menu. */
export type CardHandles = Pick<HealthCardProps, 'isOpen' | 'onToggle' | 'onMenuPress'>;

type HealthListProps<Row extends NamedRecord> = {
  records: ReturnType<typeof useHealthRecords<Row, unknown>>;
  renderCard: (row: Row, handles: CardHandles) => ReactElement;
  /** What the floating button offers those who may edit. Without it there is none. */
  additions?: QuickActionItem[] | false;
  /** What those who may edit can do with a record. */
  edits: (row: Row) => MenuRow[];
  remove: (id: Id) => Promise<Answer<Outcome>>;
};

const tabs = [
  { title: 'All', status: '' },
  { title: 'Active', status: 'active' },
  { title: 'Cured', status: 'cured' },
] as const;

/** Ailments or treatments, with everything by which they are found and changed. */
export function HealthList<Row extends NamedRecord>({
  records,
  renderCard,
  additions = false,
  edits,
  remove,
}: HealthListProps<Row>) {
  const { list, question } = records;
  const { healthEdit, healthDelete } = useAppSelector((state) => state.hideView);
  const [menuOf, setMenuOf] = useState<Row | null>(null);
  const [open, setOpen] = useState<readonly Id[]>([]);
  const removal = useConfirmedAction({
    run: ({ id }: Row) => remove(id),
    onDone({ id }, { data }) {
      list.takeOut(id);
      list.reload();
      AppAlert.show('success', data?.message ?? 'Deleted successfully.');
    },
  });

  const toggle = (id: Id) =>
    setOpen((now) => (now.includes(id) ? now.filter((other) => other !== id) : [...now, id]));

  const rows = (
    <PagedList
      contentStyle={styles.rows}
      empty="No Record found!"
      list={list}
      refused={false}
      renderRow={(row) =>
        renderCard(row, {
          isOpen: open.includes(row.id),
          onToggle: () => toggle(row.id),
          onMenuPress: healthEdit || healthDelete ? () => setMenuOf(row) : undefined,
        })
      }
    />
  );

  return (
    <View style={styles.space}>
      <View style={styles.filters}>
        <View style={styles.period}>
          <DateRangePicker
            fromDate={question.from}
            title="Stats"
            toDate={question.to}
            onChange={records.showPeriod}
          />
          {question.from !== '' && (
            <TouchArea
              accessibilityLabel="Clear dates"
              style={styles.clear}
              onPress={() => records.showPeriod('', '')}
            >
              <AppIcon color={palette.faint} name="times" size={14} />
            </TouchArea>
          )}
        </View>
        <View style={styles.search}>
          <ListSearch onCancel={records.cancelSearch} onSearch={records.search} />
        </View>
      </View>
      {question.breederId === undefined ? (
        <HeaderTab
          tabs={tabs.map(({ title, status }) => ({
            title,
            isSelected: status === question.status,
            screen: rows,
            onPress: () => records.showStatus(status),
          }))}
        />
      ) : (
        rows
      )}
      {healthEdit && additions && <QuickActionButton actions={additions} />}

      <ActionMenuSheet
        rows={
          menuOf
            ? [
                ...edits(menuOf).map((row) => ({ ...row, hidden: !healthEdit })),
                {
                  icon: 'trash-alt',
                  label: 'Delete',
                  hidden: !healthDelete,
                  onPress: () => removal.ask(menuOf),
                },
              ]
            : []
        }
        subject={menuOf && [patientOf(menuOf), menuOf.name].filter(Boolean).join(': ')}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <DeleteConfirmationModal
        {...removal.deletion}
        deletingTitle="Saving..."
        message={`Delete ${removal.target?.name ?? ''}`}
        subject={patientOf(removal.target)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  // The chosen days push the search into a line of its own.
  filters: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingBottom: 8 },
  period: {
    // The reach of its small button goes on into the margin of the search.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingTop: 6,
    paddingLeft: 16,
  },
  search: { flexGrow: 1, flexBasis: 220 },
  clear: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  rows: { paddingTop: 12 },
});
