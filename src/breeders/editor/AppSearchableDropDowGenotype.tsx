import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';

import type { FieldTheme } from '#/ui/fields/AppTextInput';
import { TypeAheadField } from '#/ui/fields/TypeAheadField';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type AppSearchableDropDowGenotypeProps = {
  /** What the field shows at first; from then on it keeps its text itself. */
  value?: string;
  options: readonly string[];
  onChangeText?: (text: string) => void;
  onSelect: (label: string) => void;
  theme?: FieldTheme;
  fontType?: string;
  children?: ReactNode;
};

/** A colour's name goes before the signs of its genes, so only letters are looked for; a chosen label finds itself. */
function matchGenotype(label: string, text: string) {
  const row = label.toLowerCase();
  const typed = text.toLowerCase();
  return row.includes(typed) || row.includes(typed.replace(/[^a-z ]/g, ''));
}

/** Finds a colour among the genotype labels. */
export function AppSearchableDropDowGenotype({
  value = '',
  options,
  onChangeText,
  onSelect,
  theme = 'dark',
  fontType,
  children,
}: AppSearchableDropDowGenotypeProps) {
  const [text, setText] = useState(value);
  return (
    <TypeAheadField
      opensOnFocus
      accessory={children}
      fontType={fontType}
      label="Select Genotype"
      match={matchGenotype}
      maxHeight={200}
      rows={options}
      selectionColor={theme === 'light' ? ThemeConstants.TEXT_INUPT_LIGHT_TINT : palette.text}
      value={text}
      onClear={() => setText('')}
      onPick={(label) => {
        setText(label);
        onChangeText?.(label);
        onSelect(label);
        Keyboard.dismiss();
      }}
      onType={(typed) => {
        setText(typed);
        onChangeText?.(typed);
      }}
    />
  );
}
