import { StyleSheet, View } from 'react-native';

import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import { SwipeActionType } from '#/core/enums/recordActions';
import { capitalizeFirstLetter } from '#/core/helpers/capitalizeFirstLetter';
import { CardNew } from '#/ui/cards/CardNew';
import { FigureColumns } from '#/ui/cards/FigureColumns';
import { TextBadge } from '#/ui/cards/TextBadge';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { SwipeRow } from '#/ui/lists/SwipeRow';
import { CageCardData } from '#/ui/tables/CageCardData';

type TemplateRowProps = {
  template: CageCardTemplate;
  canEdit: boolean;
  canDelete: boolean;
  onPrint: () => void;
  onCopy: () => void;
  onEdit: () => void;
  onDelete: () => void;
};

export function TemplateRow({
  template: { name, type, size, orientation },
  canEdit,
  canDelete,
  onPrint,
  onCopy,
  onEdit,
  onDelete,
}: TemplateRowProps) {
  const fact = (text = '') => (
    <AppText numberOfLines={1} style={styles.fact}>
      {text}
    </AppText>
  );
  return (
    <SwipeRow
      leftActions={[
        { type: SwipeActionType.Print, onPress: onPrint },
        canEdit && { type: SwipeActionType.Copy, onPress: onCopy },
      ]}
      rightActions={[
        canEdit && { type: SwipeActionType.Edit, onPress: onEdit },
        canDelete && { type: SwipeActionType.Delete, onPress: onDelete },
      ]}
    >
      <CardNew noPadding parentStyle={styles.card}>
        <View style={styles.head}>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          <View style={styles.badge}>
            <TextBadge
              color={type === 'litter' ? palette.primary : palette.edit}
              text={capitalizeFirstLetter(type)}
            />
          </View>
        </View>
        <FigureColumns
          figures={[
            { caption: 'Size', value: fact(CageCardData.Sizes.find(({ id }) => id === size)?.name) },
            { caption: 'Orientation', value: fact(capitalizeFirstLetter(orientation)) },
          ]}
        />
      </CardNew>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: 6, marginBottom: 6 },
  head: {
    gap: 6,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  name: { fontSize: 17, color: palette.text },
  badge: { alignSelf: 'flex-start' },
  fact: { fontSize: 14, color: palette.text },
});
