import { lazy, Suspense, useEffect, useState } from 'react';

import { afterPaint } from '#/core/afterPaint';
import { longDay } from '#/core/dates/longDay';
import { useToday } from '#/core/hooks/useToday';
import { FarmIcon } from '#/images/icons/FarmIcon';
import { QrCodeIcon } from '#/images/icons/QrCodeIcon';
import { useAppSelector } from '#/state/store';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { stylesOnUse } from '#/ui/core/stylesOnUse';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { IconHeader } from '#/ui/headers/IconHeader';
import { Card } from '#/ui/cards/Card';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

import { BlogPosts } from './BlogPosts';
import type { OpenedAtHome } from './DashboardActions';
import { MessageBox } from './MessageBox';
import { NotificationBell } from './NotificationBell';
import { SeenScroll } from './SeenScroll';
import { SummaryCards } from './SummaryCards';
import { useMessagePlace } from './useMessagePlace';
import { useRabbitryFigures } from './useRabbitryFigures';

const DashboardActions = lazy(async () => ({
  default: (await import('./DashboardActions')).DashboardActions,
}));
const HomeNews = lazy(async () => ({ default: (await import('./HomeNews')).HomeNews }));

/**
 * The home screen: the rabbitry at a glance, and the ways into it. Every start draws it, so whatever it imports at once
 * must be light.
 */
export function DashoboardScreen({ navigation }: ScreenProps<'Dashoboard'>) {
  const { cageCardView } = useAppSelector((state) => state.hideView);
  const day = useToday();
  const figures = useRabbitryFigures();
  const messagePlace = useMessagePlace();
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => setPainted(true)), []);
  const [opened, open] = useState<OpenedAtHome | null>(null);
  const [signs, setSigns] = useState({ hasNews: false, managesFarms: false });
  // The `key` of what loads by itself: the next number remounts it, and it asks the server again.
  const [round, setRound] = useState(0);
  const beginAnew = () => setRound((before) => before + 1);

  return (
    <MasterView>
      <IconHeader
        leftIcon={<NotificationBell hasNews={signs.hasNews} />}
        leftIconLabel={signs.hasNews ? 'Notifications, some are new' : 'Notifications'}
        leftIconPress={() => open('notifications')}
        rightIcon2={signs.managesFarms && <FarmIcon />}
        rightIconLabel2="Select farm"
        rightIconPress2={() => open('farms')}
        rightIcon3={cageCardView && <QrCodeIcon />}
        rightIconLabel3="Scan QR code"
        rightIconPress3={() => navigation.navigate('ScanQRCodeMenu')}
        title="Dashboard"
      />
      {messagePlace.height !== undefined && (
        <SeenScroll style={styles.content}>
          <Card style={styles.today}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.date}>
              {longDay(day)}
            </AppText>
            <MessageBox
              key={round}
              height={messagePlace.height}
              navigation={navigation}
              onHeight={messagePlace.keep}
            />
          </Card>
          <SummaryCards figures={figures} navigation={navigation} />
          {isPainted && <BlogPosts key={round} />}
        </SeenScroll>
      )}
      <Suspense>
        {isPainted && (
          <DashboardActions navigation={navigation} open={open} opened={opened} onLitterAdded={beginAnew} />
        )}
      </Suspense>
      <Suspense>
        {isPainted && <HomeNews key={round} onAccountChanged={beginAnew} onSigns={setSigns} />}
      </Suspense>
    </MasterView>
  );
}

const styles = stylesOnUse({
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
  date: { fontSize: 18, lineHeight: 24, textAlign: 'center', color: palette.primary },
});
