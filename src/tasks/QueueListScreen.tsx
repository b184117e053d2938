import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import type { OfflineQueueJob } from '#/offline/OfflineQueueJob';
import { executeQueue } from '#/offline/queue';
import { getQueueHistory } from '#/offline/queueHistory';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { BackHeader } from '#/ui/headers/BackHeader';
import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Every piece of work taken offline and what became of it, as it stood when the screen was opened. */
export function QueueListScreen({ navigation }: ScreenProps<'QueueList'>) {
  const [jobs, setJobs] = useState<OfflineQueueJob[]>();

  useEffect(() => {
    getQueueHistory().then(
      (history) => setJobs(history ?? []),
      () => setJobs([]),
    );
  }, []);

  return (
    <MasterView>
      <BackHeader
        title="Queue History"
        onBack={navigation.goBack}
        right={
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={HeaderStyles.actionText}>
            Sync Now
          </AppText>
        }
        onRightPress={() => void executeQueue()}
      />
      {jobs?.length === 0 && <NoRecordsView showInfo={false} title="No task in the queue" />}
      {jobs && jobs.length > 0 && (
        <FlatList
          data={jobs}
          keyExtractor={(job) => job.uuid}
          ListHeaderComponent={<Row texts={['Type', 'Status', 'Reason']} isHeading />}
          renderItem={({ item: { type, id, attempt, status, reason } }) => (
            <Row
              texts={[`${type} ${id}/${attempt}`, status, reason ? readable(reason) : '-']}
              isFailed={status === QUEUESTATUSENUM.FAILED}
            />
          )}
        />
      )}
    </MasterView>
  );
}

/** A reason is stored as JSON, most often that of one text. */
function readable(reason: string): string {
  const value: unknown = JSON.parse(reason);
  return typeof value === 'string' ? value : reason;
}

type RowProps = {
  texts: [type: string, status: string, reason: string];
  isHeading?: boolean;
  isFailed?: boolean;
};

function Row({ texts, isHeading, isFailed }: RowProps) {
  return (
    <View style={styles.row}>
      {texts.map((text, column) => (
        <AppText
          key={column}
          numberOfLines={6}
          fontType={isHeading ? ThemeConstants.HELVETICA_BOLD : ThemeConstants.HELVETICA_NORMAL}
          style={[styles.cell, isFailed && column === 1 && styles.failed]}
        >
          {text}
        </AppText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: ThemeConstants.WHITE_COLOR,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ThemeConstants.DIVIDER_COLOR,
  },
  cell: { flex: 1, fontSize: 15, lineHeight: 20, color: ThemeConstants.PRIMARY_FONT_COLOR },
  failed: { color: ThemeConstants.TEXT_INPUT_ERROR },
});
