import { getStatistics, setStatistics } from '#/api/LocalCache';
import { ReportsService } from '#/api/reports/ReportsService';
import type { StatisticsSummary } from '#/api/reports/reports';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';

import { askQuietly } from './askQuietly';

type Figures = { summary: StatisticsSummary; isLatest: boolean };

const source = {
  read: async (): Promise<Figures | null> => {
    const summary = await getStatistics();
    return summary && { summary, isLatest: false };
  },
  ask: () => askQuietly(() => ReportsService.getStatistics()),
  recordOf: ({ statistics }: { statistics?: StatisticsSummary }) =>
    statistics && { summary: statistics, isLatest: true },
  write: ({ summary }: Figures) => setStatistics(summary),
};

const none: StatisticsSummary = {};

/** What the rabbitry comes to. Money is told only as the server knows it now. */
export type RabbitryFigures = { herd: StatisticsSummary; finances: StatisticsSummary };

export function useRabbitryFigures(): RabbitryFigures {
  const { record, reload } = useCachedRecord(source);
  useAppEvent(EventSubscription.RefreshDashboard, reload);
  return { herd: record?.summary ?? none, finances: record?.isLatest ? record.summary : none };
}
