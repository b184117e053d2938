import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

import { getStatistics, setStatistics } from '#/api/LocalCache';
import { ReportsService } from '#/api/reports/ReportsService';
import type { StatisticsAnswer, StatisticsSummary } from '#/api/reports/reports';
import { firstFrame } from '#/core/afterPaint';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { askIfOnline } from '#/core/requests/askIfOnline';
import { withRequestOptions } from '#/core/requests/send';
import { useOnScreenFocus } from '#/core/hooks/useOnScreenFocus';

type Figures = { answer: StatisticsAnswer; isLatest: boolean };

const source = {
  read: async (): Promise<Figures | null> => {
    // The cards are drawn only in the second frame.
    await firstFrame();
    const answer = await getStatistics();
    return answer && { answer, isLatest: false };
  },
  recordOf: (answer: StatisticsAnswer) => answer.statistics && { answer, isLatest: true },
  write: ({ answer }: Figures) => setStatistics(answer),
};

const none: StatisticsSummary = {};

/** What the rabbitry comes to. Money is told only as the server knows it now. */
export type RabbitryFigures = { herd: StatisticsSummary; finances: StatisticsSummary };

export function useRabbitryFigures(): RabbitryFigures {
  const navigation = useContext(NavigationContext);
  // A save on another screen asks for them too, and their failure would be taken for one of the save.
  const ask = () =>
    withRequestOptions({ isBackground: navigation?.isFocused() === false }, () =>
      ReportsService.getStatistics(),
    );
  const { record, reload, reloadIfStale } = useCachedRecord({ ...source, ask: () => askIfOnline(ask) });
  useOnScreenFocus(reloadIfStale);
  useAppEvent(EventSubscription.RefreshDashboard, reload);
  useAppEvent(EventSubscription.BreederActive, reload);
  const figures = record?.answer.statistics ?? none;
  return { herd: figures, finances: record?.isLatest ? figures : none };
}
