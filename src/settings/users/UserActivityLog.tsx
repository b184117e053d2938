/*
 * Lists the logged actions of one user, ten to a page. The source asks for a page and gives its
 * entries ids, the paged list holds what has come, and each row is drawn as a card of labelled
 * facts.
 */
import { StyleSheet, View } from 'react-native';

import type { Id, Paged } from '#/api/records';
import type { ActivityLogEntry } from '#/api/users/ActivityLogEntry';
import type { SubUser } from '#/api/users/SubUser';
import { UserService } from '#/api/users/UserService';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { usePagedList } from '#/core/hooks/usePagedList';
import { CardNew } from '#/ui/cards/CardNew';
import { FactRows } from '#/ui/cards/FactRows';
import { palette } from '#/ui/core/palette';
import { PagedList } from '#/ui/lists/PagedList';

type Row = ActivityLogEntry & { id: number };

/**
 * Used for the request and for the ids below, which stay distinct only while a page holds no more
 * entries than this.
 */
const pageSize = 10;

/**
 * With current_page 1 the ids run from 10 to 19, with 2 from 20 to 29. An answer without logs
 * yields no page.
 */
const logSource: PagedSource<Row, Id, { logs?: Paged<ActivityLogEntry> }> = {
  pageSize,
  endThreshold: 1,
  ask: (id, page) => UserService.getUserActivity(id, { id, page, perPage: pageSize }),
  // The entries have no ids of their own: their places tell them apart.
  pageOf: ({ logs }) =>
    logs && {
      ...logs,
      data: logs.data.map((entry, index) => ({ ...entry, id: logs.current_page * pageSize + index })),
    },
};

/** What a sheet holds to tell what a user did in the account. */
export function UserActivityLog({ users }: { users: SubUser }) {
  const list = usePagedList(logSource, users.id);
  return (
    <View style={styles.log}>
      <PagedList
        oneColumn
        empty="No any activity found!"
        list={list}
        renderRow={(entry) => <EntryCard entry={entry} />}
      />
    </View>
  );
}

/**
 * An entry without a response counts as a success and gets a coloured result; a response is shown
 * as it came.
 */
function EntryCard({ entry: { created_at, description, endpoint, response } }: { entry: Row }) {
  return (
    <CardNew parentStyle={styles.card} style={styles.facts}>
      <FactRows
        facts={[
          ['Date:', created_at],
          ['Action:', description],
          ['Endpoint:', endpoint],
          response ? ['Result:', response] : ['Result:', 'Success', palette.primary],
        ]}
        missing="-"
      />
    </CardNew>
  );
}

const styles = StyleSheet.create({
  log: { flex: 1, backgroundColor: palette.ground },
  card: { marginBottom: 12 },
  facts: { paddingLeft: 14, paddingVertical: 10 },
});
