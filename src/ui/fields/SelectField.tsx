import { useId, useRef, useState } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { isBrowser } from '#/platform/device';
import { AppText } from '#/ui/core/AppText';
import { AppWindow } from '#/ui/core/AppWindow';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { useDeviceInsets } from '#/ui/core/WindowContext';
import { type ListPlace, listPlace } from './listPlace';
import { optionId, OptionRows, type OptionRowsProps } from './OptionRows';
import { useEntry } from './useEntry';
import { useMarkedRow } from './useMarkedRow';

type SelectFieldProps<Option> = {
  options: readonly Option[];
  labelField: keyof Option;
  valueField: keyof Option;
  value: unknown;
  onSelect: (option: Option) => void;
  title?: string;
  /** What a screen reader calls a field without a title. */
  accessibilityLabel?: string;
  placeholder?: string;
  fontType?: string;
  /** The size of the open list's texts. */
  listFontSize?: number;
  style?: StyleProp<ViewStyle>;
  fieldStyle?: StyleProp<ViewStyle>;
};

const rowHeight = 50;

/** A field that shows one of a few options and opens the list of them. */
export function SelectField<Option extends object>(props: SelectFieldProps<Option>) {
  const [value, setValue] = useDerivedState(props, (passed) => passed.value);
  const beginEntry = useEntry(value);
  const {
    options,
    labelField,
    valueField,
    onSelect,
    title,
    accessibilityLabel = title,
    placeholder = '',
    fontType = ThemeConstants.HELVETICA_NORMAL,
    listFontSize = 16,
    style,
    fieldStyle,
  } = props;
  const frame = useRef<View>(null);
  const window = useWindowDimensions();
  const insets = useDeviceInsets();
  const [isOpen, setOpen] = useState(false);
  const [place, setPlace] = useState<ListPlace | null>(null);
  const chosen = options.findIndex((option) => option[valueField] === value);
  const labels = options.map((option) => String(option[labelField]));
  const close = () => setOpen(false);

  function open() {
    Keyboard.dismiss();
    frame.current?.measureInWindow((left, top, width, height) =>
      setPlace(
        listPlace({ left, top, width, height }, options.length * rowHeight, {
          width: window.width,
          top: insets.top,
          bottom: window.height - insets.bottom,
        }),
      ),
    );
    setOpen(true);
  }

  function pick(index: number) {
    close();
    const option = options[index];
    if (!option) return;
    beginEntry();
    setValue(option[valueField]);
    onSelect(option);
  }

  return (
    <View ref={frame} collapsable={false} style={style}>
      {Boolean(title) && (
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.title}>
          {title}
        </AppText>
      )}
      <TouchArea
        accessibilityLabel={[accessibilityLabel, labels[chosen]].filter(Boolean).join(': ')}
        aria-expanded={isOpen}
        style={[styles.field, Boolean(title) && styles.titled, fieldStyle]}
        onPress={open}
      >
        <AppText
          fontType={fontType}
          numberOfLines={1}
          style={[styles.value, chosen < 0 && styles.placeholder]}
        >
          {labels[chosen] ?? placeholder}
        </AppText>
        <View style={styles.arrow}>
          <ChevronIcon direction="down" size={16} />
        </View>
      </TouchArea>
      <AppWindow
        animation="none"
        veil="transparent"
        label={accessibilityLabel}
        visible={isOpen}
        onBack={close}
        onBackdropPress={close}
      >
        <View style={[styles.list, place ?? styles.unplaced]}>
          <OpenList
            chosen={chosen}
            fontSize={listFontSize}
            fontType={fontType}
            labels={labels}
            maxHeight={place?.maxHeight ?? rowHeight}
            onPick={pick}
          />
        </View>
      </AppWindow>
    </View>
  );
}

function OpenList({ chosen = -1, ...list }: Omit<OptionRowsProps, 'id'>) {
  const id = useId();
  const { marked, keys } = useMarkedRow(list.labels.length, { start: chosen, onPick: list.onPick });
  const inBrowser: object | false = isBrowser && {
    ...keys,
    tabIndex: 0,
    'aria-activedescendant': marked >= 0 ? optionId(id, marked) : undefined,
    style: { outlineStyle: 'none' },
  };
  return (
    <View {...inBrowser}>
      <OptionRows {...list} chosen={chosen} id={id} marked={marked} rowHeight={rowHeight} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Height, title and text match those of a text field.
  title: { marginTop: 12, fontSize: 12, color: palette.fainter },
  field: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 44,
    paddingBottom: 6,
    borderBottomWidth: 1,
    borderBottomColor: palette.fainter,
  },
  titled: { minHeight: 26 },
  value: { flexGrow: 1, flexShrink: 1, fontSize: 16, color: palette.text },
  // In a narrow field the arrow shrinks before the text does: "cchd" and "cchl" differ in the last letter alone.
  arrow: { flexShrink: 10_000, justifyContent: 'center', height: 20, overflow: 'hidden' },
  placeholder: { color: palette.muted },
  list: { position: 'absolute' },
  unplaced: { opacity: 0 },
});
