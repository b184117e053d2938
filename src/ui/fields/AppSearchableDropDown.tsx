/*
 * Joins a type-ahead field, the list of breeds and an owner that is told of every change. Typing
 * and picking take the same path: the local text changes first, then the owner hears of it. The
 * next props from the owner replace the local text.
 */
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { FieldHelp } from '#/ui/sheets/FieldHelp';
import type { FieldTheme } from './AppTextInput';
import { breeds } from './breeds';
import { fieldStyles } from './fieldStyles';
import { TypeAheadField } from './TypeAheadField';

type AppSearchableDropDownProps = {
  value?: string | null;
  isUntouched?: boolean;
  onChangeText: (text: string) => void;
  /** The title of the help text; the field itself is always labelled "Breed". */
  label?: string;
  /**
   * Shows the help beside the field; `helperText` and `label` have no effect without it.
   */
  infoview?: boolean;
  helperText?: string;
  theme?: FieldTheme;
};

/**
 * Finds the text anywhere in the name, so "rex" matches both "Mini Rex" and "Rex".
 */
const contains = (breed: string, text: string) => breed.toLowerCase().includes(text.toLowerCase());

/** The breed of a rabbit: any text, with the usual breeds to choose from. */
export function AppSearchableDropDown(props: AppSearchableDropDownProps) {
  // The source is the whole props object, not `value` alone: an owner that draws again with the
  // same '' still clears a picked "Mini Rex". A null or missing value becomes ''.
  const [text, setText] = useDerivedState(props, ({ value }) => value ?? '');
  const { isUntouched, onChangeText, label, infoview = false, helperText, theme = 'dark' } = props;

  function change(changed: string) {
    setText(changed);
    onChangeText(changed);
  }

  return (
    <TypeAheadField
      accessory={
        infoview && <FieldHelp grabBar style={fieldStyles.accessory} text={helperText} title={label} />
      }
      fontType={ThemeConstants.SF_PRO_DISPLAY}
      isUntouched={isUntouched}
      label="Breed"
      match={contains}
      maxHeight={140}
      rows={breeds}
      selectionColor={theme === 'light' ? ThemeConstants.TEXT_INUPT_LIGHT_TINT : palette.text}
      value={text}
      onPick={change}
      onType={change}
    />
  );
}
