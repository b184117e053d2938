import { StyleSheet, View } from 'react-native';

import { Card } from '#/ui/cards/Card';
import { TaskDisc } from '#/ui/cards/TaskDisc';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { GetEventIconAndBackground } from '#/ui/tables/GetEventIconAndBackground';

type ChainTaskRowProps = {
  task: { name: string; icon: string };
  /** When it falls due. */
  due: string;
  isFirst: boolean;
  isLast: boolean;
  /** Tells the task on a card of its own, in a form. */
  hasCard?: boolean;
};

/** One task of a chain; a line leads from each to the next. */
export function ChainTaskRow({ task, due, isFirst, isLast, hasCard = false }: ChainTaskRowProps) {
  const texts = (
    <>
      <AppText
        fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
        numberOfLines={2}
        style={[styles.name, !hasCard && styles.wide]}
      >
        {task.name}
      </AppText>
      <AppText style={styles.due}>{due}</AppText>
    </>
  );
  return (
    <View style={styles.row}>
      <View style={styles.sign}>
        <View style={[styles.line, isFirst && styles.first, isLast && styles.last]} />
        <TaskDisc size={40} task={task} />
      </View>
      {hasCard ? (
        <Card
          parentStyle={styles.place}
          statusColor={GetEventIconAndBackground(task).background}
          style={styles.card}
        >
          {texts}
        </Card>
      ) : (
        texts
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 64,
    backgroundColor: palette.white,
  },
  sign: { alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 2, backgroundColor: palette.line },
  first: { top: '50%' },
  last: { bottom: '50%' },
  place: { flex: 1, marginVertical: 6 },
  card: { flexDirection: 'column', justifyContent: 'center', gap: 3, paddingLeft: 14, paddingVertical: 8 },
  name: { fontSize: 16, lineHeight: 20, color: palette.text },
  wide: { flex: 1 },
  due: { fontSize: 14, color: palette.muted },
});
