/*
 * Puts a `SearchBox` on one of three grounds and gives it colours that stand out there.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '#/ui/core/palette';
import { SearchBox } from '#/ui/fields/SearchBox';

type ListSearchProps = ComponentProps<typeof SearchBox> & {
  /** What it stands on: the grey of a screen, a green band that goes on from the header, or the white of a sheet. */
  ground?: keyof typeof looks;
};

const onLight = {
  inputTextStyle: { color: palette.text },
  placeholderTextColor: palette.faint,
  tintColorDelete: palette.faint,
  tintColorSearch: palette.faint,
};

/**
 * Each key but `grey` needs a style of the same name below, because `ground` picks from both
 * objects.
 */
const looks = {
  grey: { ...onLight, backgroundColor: palette.white },
  white: { ...onLight, backgroundColor: palette.ground },
  green: {
    backgroundColor: '#ffffff30',
    inputTextStyle: { color: palette.white },
    placeholderTextColor: '#ffffffcc',
    selectionColor: palette.white,
    tintColorDelete: '#ffffffcc',
    tintColorSearch: '#ffffffcc',
  },
};

export function ListSearch({ ground = 'grey', ...box }: ListSearchProps) {
  // `box` is spread last, so a caller's own prop wins over the look. An `inputTextStyle` of the
  // caller replaces that of the look whole, its colour included.
  return (
    <View style={[styles.space, ground !== 'grey' && styles[ground]]}>
      <SearchBox {...looks[ground]} {...box} />
    </View>
  );
}

/**
 * `grey` adds neither a colour nor padding below, so it has no entry here.
 */
const styles = StyleSheet.create({
  space: { paddingHorizontal: 12, paddingTop: 8 },
  white: { paddingBottom: 8 },
  green: { paddingBottom: 10, backgroundColor: palette.band },
});
