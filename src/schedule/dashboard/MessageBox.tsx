/*
 * Shows the server's current message with its title, text, links and picture. The record comes
 * through useCachedRecord, whose source asks with the type of the last message and stores the new
 * type when one arrives. messageText splits the body into text and links, and a tapped link goes
 * to openMessageLink. The measured height is reported to the parent through onHeight.
 */
import { Image, StyleSheet, View } from 'react-native';

import { getMessageLastType, setMessageLastType } from '#/api/LocalCache';
import type { DashboardMessage } from '#/api/tasks/dashboard';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { askIfOnline } from '#/core/requests/askIfOnline';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

import { messageText } from './messageText';
import { openMessageLink } from './openMessageLink';

const source = {
  // The stored type is read inside the callback, so the question carries the type written last,
  // not one fixed when the module loaded.
  ask: () => askIfOnline(async () => ScheduleService.getMessage(await getMessageLastType())),
  recordOf: (message: DashboardMessage) => message,
  // The server goes on from here with its next message.
  write: ({ type }: DashboardMessage) => setMessageLastType(type),
};

type MessageBoxProps = {
  navigation: AppNavigation;
  /** The place that is kept until the message arrives. */
  height: number;
  /**
   * Called whenever the message is laid out, not for the placeholder, so only heights of real
   * messages are reported.
   */
  onHeight: (height: number) => void;
};

/** What the server has to say today. */
export function MessageBox({ navigation, height, onHeight }: MessageBoxProps) {
  const { record, isLoading } = useCachedRecord(source);
  // After loading ends without a record this returns false, which draws nothing and gives the
  // place up. The two keys differ, so the message mounts as a new view instead of taking over the
  // placeholder.
  if (!record) return isLoading && <View key="place" style={{ height }} />;

  // A record without a message gives empty text and no links; the text block is then left out, and
  // a title or picture can stand alone.
  const { text, links } = messageText(record.message ?? '');
  return (
    <View
      key="message"
      style={styles.box}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {!!record.title && (
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={styles.title}>
          {record.title}
        </AppText>
      )}
      {(text !== '' || links.length > 0) && (
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.text}>
          {text}
          {links.map((link, index) => (
            <AppText
              key={index}
              fontType={ThemeConstants.SF_PRO_DISPLAY}
              style={styles.link}
              onPress={() => void openMessageLink(link, navigation)}
            >
              {link.label}
            </AppText>
          ))}
          {links.length > 0 && '.'}
        </AppText>
      )}
      {!!record.image && (
        <Image alt="" resizeMode="contain" source={{ uri: record.image }} style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, paddingTop: 12 },
  title: { fontSize: 23, lineHeight: 30, textAlign: 'center', color: palette.text },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: palette.softText },
  link: { textDecorationLine: 'underline', color: palette.primary },
  picture: { width: '100%', height: 250 },
});
