import { StyleSheet, View } from 'react-native';

import type { Attachment } from '#/api/breeders/Attachment';
import { defaultPicture } from '#/api/images/defaultPicture';
import { readIsoDay, userDate } from '#/core/dates/userDate';
import { SwipeActionType } from '#/core/enums/recordActions';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { CardFrame } from '#/ui/cards/CardFrame';
import { LabelRows } from '#/ui/cards/LabelRows';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { SwipeRow } from '#/ui/lists/SwipeRow';
import { Photo } from '#/ui/photos/Photo';
import { formatFileSize } from './formatFileSize';

type AttachmentCardProps = {
  attachment: Attachment;
  onMenuPress: () => void;
  onDownload: () => void;
  onEdit: () => void;
  onDelete: () => void;
};

/** A document in the list. Swiped to the right it can be downloaded, to the left edited and deleted. */
export function AttachmentCard({ attachment, onMenuPress, ...on }: AttachmentCardProps) {
  const { title, filesize, filename, description, created_at, thumbnail } = attachment;
  const posted = userDate(readIsoDay(created_at?.slice(0, 10)));
  return (
    <SwipeRow
      leftActions={[{ type: SwipeActionType.Download, onPress: on.onDownload }]}
      rightActions={[
        { type: SwipeActionType.Edit, color: palette.primary, onPress: on.onEdit },
        { type: SwipeActionType.Delete, onPress: on.onDelete },
      ]}
    >
      <CardFrame noPadding parentStyle={styles.card}>
        <View style={styles.row}>
          <Photo
            recyclingKey={String(attachment.id)}
            source={thumbnail || defaultPicture}
            style={styles.picture}
          />
          <View style={styles.facts}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={2} style={styles.title}>
              {title}
            </AppText>
            <LabelRows
              rows={[
                [['Size', filesize ? formatFileSize(filesize) : '--']],
                [['File', filename]],
                [['Description', description || '--']],
              ]}
            />
            <LabelRows color={palette.primary} rows={[[['Posted', posted]]]} />
          </View>
          <MenuButton of={title} color={palette.faint} onPress={onMenuPress} />
        </View>
      </CardFrame>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 10, paddingVertical: 5 },
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingLeft: 12 },
  picture: {
    width: 50,
    height: 50,
    marginTop: 12,
    borderRadius: 25,
    backgroundColor: palette.line,
  },
  facts: { flex: 1, gap: 4, marginLeft: 12, paddingVertical: 12 },
  title: { fontSize: 16, lineHeight: 20, color: palette.text },
});
