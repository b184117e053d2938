/*
 * Lays out one bar: a title, the caller's children in the middle, and links for sorting and
 * filtering at the right. Each link is there only when its prop is given. Sort opens a
 * `SortPicker` whose visibility is kept here, while its items and selection stay with the owner.
 * Filter just calls `onFilter`, and whatever opens then is up to the owner.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsNarrow } from '#/platform/useIsNarrow';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { SortPicker } from './SortPicker';

type ListToolbarProps<Item extends string> = {
  title?: string;
  sort?: { items: readonly Item[]; selectedItem?: Item | null; onChange: (item: Item) => void };
  onFilter?: () => void;
  /** Stands beside the title, such as buttons for the marked rows. */
  children?: ReactNode;
};

/** The line above a list: what it lists, in which order, and which of them. */
export function ListToolbar<Item extends string>({
  title,
  sort,
  onFilter,
  children,
}: ListToolbarProps<Item>) {
  const [isSorting, setSorting] = useState(false);
  // The hook has to stand before `&&`: behind it, a bar without children would skip the call, and
  // React needs the same hooks in every render. The title shrinks from 20 to 15 only when children
  // share the line with it.
  const isCrowded = useIsNarrow(380) && Boolean(children);
  // `!!title` turns an empty title into `false`, since React Native can't draw a bare string
  // inside a `View`. The middle is drawn even without children, because its `flexGrow` pushes the
  // links to the right.
  return (
    <View style={styles.bar}>
      {!!title && (
        <AppText
          fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD}
          numberOfLines={1}
          style={[styles.title, isCrowded && styles.crowded]}
        >
          {title}
        </AppText>
      )}
      <View style={styles.middle}>{children}</View>
      {sort && <Link icon="sort-amount-down" text="Sort" onPress={() => setSorting(true)} />}
      {onFilter && <Link icon="filter" text="Filter By" onPress={onFilter} />}
      {sort && <SortPicker {...sort} isNewUi modalVisible={isSorting} onClose={() => setSorting(false)} />}
    </View>
  );
}

function Link({ icon, text, onPress }: { icon: string; text: string; onPress: () => void }) {
  return (
    <TouchArea style={styles.link} onPress={onPress}>
      <AppIcon color={palette.primary} name={icon} size={13} />
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={styles.linkText}>
        {text}
      </AppText>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingLeft: 14, paddingRight: 4 },
  title: { flexShrink: 1, fontSize: 20, color: palette.black },
  crowded: { fontSize: 15 },
  middle: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 10 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 44, paddingHorizontal: 10 },
  linkText: { fontSize: 15, color: palette.primary },
});
