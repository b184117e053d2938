import { lazy, Suspense, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { longDay } from '#/core/dates/longDay';
import { QrCodeIcon } from '#/images/icons/QrCodeIcon';
import { useAppSelector } from '#/state/store';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { IconHeader } from '#/ui/headers/IconHeader';
import { Card } from '#/ui/lists/Card';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

import { BlogPosts } from './BlogPosts';
import { MessageBox } from './MessageBox';
import { SummaryCards } from './SummaryCards';
import { useMessagePlace } from './useMessagePlace';
import { useToday } from './useToday';

// The button and its menu can wait until the screen stands.
const DashboardActions = lazy(async () => ({
  default: (await import('./DashboardActions')).DashboardActions,
}));

/** How far one must scroll until the screen looks again for pictures to fetch. */
const step = 200;

/** The home screen: the rabbitry at a glance, and the ways into it. */
export function DashoboardScreen({ navigation }: ScreenProps<'Dashoboard'>) {
  const { cageCardView } = useAppSelector((state) => state.hideView);
  const day = useToday();
  const messagePlace = useMessagePlace();
  const [seenTo, setSeenTo] = useState(0);
  const see = (bottom: number) => setSeenTo((before) => Math.max(before, Math.ceil(bottom / step) * step));

  return (
    <MasterView>
      <IconHeader
        rightIcon3={cageCardView && <QrCodeIcon />}
        rightIconLabel3="Scan QR code"
        rightIconPress3={() => navigation.navigate('ScanQRCodeMenu')}
        title="Dashboard"
      />
      {messagePlace.height !== undefined && (
        <ScrollView
          contentContainerStyle={styles.content}
          scrollEventThrottle={100}
          showsVerticalScrollIndicator={false}
          onLayout={({ nativeEvent }) => see(nativeEvent.layout.height)}
          onScroll={({ nativeEvent }) =>
            see(nativeEvent.contentOffset.y + nativeEvent.layoutMeasurement.height)
          }
        >
          <Card style={styles.today}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.date}>
              {longDay(day)}
            </AppText>
            <MessageBox height={messagePlace.height} navigation={navigation} onHeight={messagePlace.keep} />
          </Card>
          <SummaryCards navigation={navigation} />
          <BlogPosts seenTo={seenTo} />
        </ScrollView>
      )}
      <Suspense>
        <DashboardActions navigation={navigation} />
      </Suspense>
    </MasterView>
  );
}

const styles = StyleSheet.create({
  content: {
    alignSelf: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 960,
    padding: 16,
    // The last button stays clear of the floating one.
    paddingBottom: 80,
  },
  today: { flexDirection: 'column', justifyContent: 'center', padding: 16, paddingRight: 16 },
  date: { fontSize: 18, lineHeight: 24, textAlign: 'center', color: ThemeConstants.PRIMARY_GREEN },
});
