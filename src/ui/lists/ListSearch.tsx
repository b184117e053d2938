import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { SearchBox } from '#/ui/fields/SearchBox';

type ListSearchProps = ComponentProps<typeof SearchBox> & {
  /** What it stands on: the grey of a screen, a green band that goes on from the header, or the white of a sheet. */
  ground?: keyof typeof looks;
};

const onLight = {
  inputTextStyle: { color: ThemeConstants.PRIMARY_FONT_COLOR },
  placeholderTextColor: ThemeConstants.SECONDARY_FONT_COLOR_NEW,
  tintColorDelete: ThemeConstants.SECONDARY_FONT_COLOR_NEW,
  tintColorSearch: ThemeConstants.SECONDARY_FONT_COLOR_NEW,
};

const looks = {
  grey: { ...onLight, backgroundColor: ThemeConstants.WHITE_COLOR },
  white: { ...onLight, backgroundColor: ThemeConstants.NEW_BACKGROUND_COLOR },
  green: {
    backgroundColor: '#ffffff30',
    inputTextStyle: { color: ThemeConstants.WHITE_COLOR },
    placeholderTextColor: '#ffffffcc',
    selectionColor: ThemeConstants.WHITE_COLOR,
    tintColorDelete: '#ffffffcc',
    tintColorSearch: '#ffffffcc',
  },
};

/** The search box above a list. */
export function ListSearch({ ground = 'grey', ...box }: ListSearchProps) {
  return (
    <View style={[styles.space, ground !== 'grey' && styles[ground]]}>
      <SearchBox {...looks[ground]} {...box} />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { paddingHorizontal: 12, paddingTop: 8 },
  white: { paddingBottom: 8 },
  green: { paddingBottom: 10, backgroundColor: ThemeConstants.LEDGER_CATEGORY_COLOR },
});
