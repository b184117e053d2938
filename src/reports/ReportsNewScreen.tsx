/*
 * Shows summary figures for a chosen range above a list of reports, and decides where each picked
 * report opens. The range lives here: the header changes it, and the summary hook takes it and
 * hands back the figures, a loading flag and a reload. A picked report either leads to another
 * screen or sets the section, which the mortality sheet receives together with the mortality data.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useBreederCategories } from '#/breeders/categories/useBreederCategories';
import { ReportTypes } from '#/core/enums/statistics';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { MasterView } from '#/ui/core/MasterView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

import { MortalityReportSheet, type MortalitySection } from './mortality/MortalityReportSheet';
import { useMortality } from './mortality/useMortality';
import { ReportHeader } from './range/ReportHeader';
import { noRange } from './range/reportRange';
import { ReportList } from './ReportList';
import { ReportSummaryCards } from './ReportSummaryCards';
import { useReportSummary } from './useReportSummary';

/** The rabbitry in figures, and the way to every report. */
export function ReportsNewScreen({ navigation }: ScreenProps<'Reports' | 'ReportsNew'>) {
  const [range, setRange] = useState(noRange);
  const { statistics, isLoading, reload } = useReportSummary(range);
  const mortality = useMortality();
  // Each report offers the categories that are on the device by then.
  useBreederCategories();
  // Null means that no section is picked; closing the sheet puts it back to null.
  const [section, setSection] = useState<MortalitySection | null>(null);

  // The figures and the mortality data come from separate hooks, so a report event has to reload
  // both.
  useAppEvent(EventSubscription.ReportEvents, () => {
    reload();
    mortality.reload();
  });

  // Three types stay on this screen and only set the section. Production has a screen of its own,
  // and a type without a case here goes to the shared detail screen, which gets the type as its
  // parameter.
  function open(type: ReportTypes) {
    switch (type) {
      case ReportTypes.Production:
        return navigation.navigate('ProductionDetailsReport');
      case ReportTypes.BreederMortality:
      case ReportTypes.KitMortality:
      case ReportTypes.InactiveBreeders:
        return setSection(type);
      default:
        return navigation.navigate('ReportDetailNew', { type });
    }
  }

  return (
    <MasterView>
      <ReportHeader range={range} title="Reports" onBack={navigation.goBack} onRangeChange={setRange} />
      <ScrollView contentContainerStyle={styles.body}>
        <ReportSummaryCards statistics={statistics} />
        {isLoading ? <ProgressIndicator style={styles.spinner} /> : <ReportList onOpen={open} />}
      </ScrollView>
      <MortalityReportSheet
        mortality={mortality}
        navigation={navigation}
        section={section}
        onClose={() => setSection(null)}
      />
    </MasterView>
  );
}

const styles = StyleSheet.create({
  body: { gap: 20, padding: 12, paddingBottom: 32 },
  spinner: { minHeight: 200 },
});
