import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeConstants } from '../core/ThemeConstants';
import { SearchBox } from '../fields/SearchBox';

type ListSearchProps = ComponentProps<typeof SearchBox> & {
  /** It goes on from the header, in place of the light ground of the screen. */
  isOnGreen?: boolean;
};

/** The search box above a list. */
export function ListSearch({ isOnGreen = false, ...box }: ListSearchProps) {
  const tint = isOnGreen ? '#ffffffcc' : ThemeConstants.SECONDARY_FONT_COLOR_NEW;
  return (
    <View style={[styles.space, isOnGreen && styles.green]}>
      <SearchBox
        backgroundColor={isOnGreen ? '#ffffff30' : ThemeConstants.WHITE_COLOR}
        inputTextStyle={isOnGreen ? styles.whiteText : styles.text}
        placeholderTextColor={tint}
        tintColorDelete={tint}
        tintColorSearch={tint}
        {...box}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { paddingHorizontal: 12, paddingTop: 8 },
  green: { paddingBottom: 10, backgroundColor: ThemeConstants.LEDGER_CATEGORY_COLOR },
  text: { color: ThemeConstants.PRIMARY_FONT_COLOR },
  whiteText: { color: ThemeConstants.WHITE_COLOR },
});
