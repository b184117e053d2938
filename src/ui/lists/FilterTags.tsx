/*
 * Draws a wrapping row of pills, one for each active filter, whose cross reports the key of the
 * filter. It holds no state: the owner has to drop the key from `tags` in answer to `onRemove`, or
 * the pill stays.
 */
import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

type FilterTagsProps<Key extends string> = {
  /**
   * `key` doubles as the React key, so it must be unique among the tags.
   */
  tags: readonly { key: Key; title: string }[];
  onRemove: (key: Key) => void;
};

/** The active filters of a list. A tag's cross removes its filter. */
export function FilterTags<Key extends string>({ tags, onRemove }: FilterTagsProps<Key>) {
  // Without tags the row is left out whole, so its bottom padding takes no room either.
  if (!tags.length) return null;
  return (
    <View style={styles.tags}>
      {tags.map(({ key, title }) => (
        <View key={key} style={styles.tag}>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={1} style={styles.title}>
            {title.toUpperCase()}
          </AppText>
          <TouchArea
            accessibilityLabel={`Remove ${title}`}
            style={styles.cross}
            onPress={() => onRemove(key)}
          >
            <AppIcon color={palette.faint} name="times" size={13} />
          </TouchArea>
        </View>
      ))}
    </View>
  );
}

/**
 * Half of the height of 34 as radius gives round ends. The cross is 40 wide and as high as the
 * tag, so a finger has far more to hit than the icon of 13.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 12, paddingBottom: 10 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    height: 34,
    paddingLeft: 12,
    borderRadius: 17,
    backgroundColor: '#e3e5e8',
  },
  title: { flexShrink: 1, fontSize: 12, letterSpacing: 0.3, color: palette.softText },
  cross: { alignItems: 'center', justifyContent: 'center', width: 40, height: 34 },
});
