import { getStatistics, setStatistics } from '#/api/LocalCache';
import { ReportsService } from '#/api/reports/ReportsService';
import type { StatisticsAnswer, StatisticsSummary } from '#/api/reports/reports';
import { firstFrame } from '#/core/afterPaint';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { askQuietly } from '#/core/requests/askQuietly';
import { useReturn } from '#/core/hooks/useReturn';

type Figures = { answer: StatisticsAnswer; isLatest: boolean };

const source = {
  read: async (): Promise<Figures | null> => {
    // The cards are drawn only in the second frame.
    await firstFrame();
    const answer = await getStatistics();
    return answer && { answer, isLatest: false };
  },
  ask: () => askQuietly(() => ReportsService.getStatistics()),
  recordOf: (answer: StatisticsAnswer) => answer.statistics && { answer, isLatest: true },
  write: ({ answer }: Figures) => setStatistics(answer),
};

const none: StatisticsSummary = {};

/** What the rabbitry comes to. Money is told only as the server knows it now. */
export type RabbitryFigures = { herd: StatisticsSummary; finances: StatisticsSummary };

export function useRabbitryFigures(): RabbitryFigures {
  const { record, reload, reloadOutdated } = useCachedRecord(source);
  useReturn(reloadOutdated);
  useAppEvent(EventSubscription.RefreshDashboard, reload);
  const figures = record?.answer.statistics ?? none;
  return { herd: figures, finances: record?.isLatest ? figures : none };
}
