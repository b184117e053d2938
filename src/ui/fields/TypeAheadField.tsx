import { useId, useMemo, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { isBrowser } from '#/platform/device';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { fieldStyles } from './fieldStyles';
import { FloatingBelow } from './FloatingLayer';
import { FloatingField, type FloatingFieldProps } from './FloatingField';
import { optionId, OptionRows } from './OptionRows';
import { useMarkedRow } from './useMarkedRow';

type TypeAheadFieldProps = Omit<FloatingFieldProps, 'value' | 'onChangeText' | 'ref'> & {
  value: string;
  /** All choices, in their order. */
  rows: readonly string[];
  match: (row: string, text: string) => boolean;
  maxHeight: number;
  /** The list opens as soon as the field is entered, not only when a text is typed. */
  opensOnFocus?: boolean;
  onType: (text: string) => void;
  onPick: (row: string) => void;
  /** With it an icon at the end of the field empties it, and another opens the list. */
  onClear?: () => void;
};

/** A text field with a list of the choices that fit what is typed. */
export function TypeAheadField({
  value,
  rows,
  match,
  maxHeight,
  opensOnFocus = false,
  onType,
  onPick,
  onClear,
  accessory,
  onFocus,
  onBlur,
  ...field
}: TypeAheadFieldProps) {
  const id = useId();
  const frame = useRef<View>(null);
  const input = useRef<TextInput>(null);
  const [isOpen, setOpen] = useState(false);
  const fitting = useMemo(
    () => (isOpen ? rows.filter((row) => match(row, value)) : []),
    [isOpen, rows, match, value],
  );
  const { marked, setMarked, keys } = useMarkedRow(fitting.length, {
    onPick: pick,
    onClose: () => setOpen(false),
  });

  function type(text: string) {
    setOpen(opensOnFocus || text !== '');
    setMarked(-1);
    onType(text);
  }

  function pick(index: number) {
    const row = fitting[index];
    if (row === undefined) return;
    setOpen(false);
    setMarked(-1);
    onPick(row);
  }

  function clear() {
    onClear?.();
    open();
  }

  function open() {
    setOpen(true);
    input.current?.focus();
  }

  const hasList = fitting.length > 0;
  const inBrowser: object | false = isBrowser && {
    role: 'combobox',
    'aria-autocomplete': 'list',
    'aria-controls': hasList ? id : undefined,
    'aria-expanded': hasList,
    'aria-activedescendant': hasList && marked >= 0 ? optionId(id, marked) : undefined,
    onKeyUp: keys.onKeyUp,
  };
  return (
    <View ref={frame} collapsable={false} style={hasList && styles.inFront}>
      <FloatingField
        {...field}
        {...inBrowser}
        ref={input}
        accessory={
          <>
            {accessory}
            {onClear && (
              <TouchArea
                accessibilityLabel={value ? 'Clear text' : 'Open list'}
                style={fieldStyles.accessory}
                onPress={value ? clear : open}
              >
                {value ? (
                  <AppIcon name="times-circle" size={18} color={palette.faint} />
                ) : (
                  <ChevronIcon direction="down" />
                )}
              </TouchArea>
            )}
          </>
        }
        value={value}
        onBlur={(event) => {
          setOpen(false);
          onBlur?.(event);
        }}
        onChangeText={type}
        onFocus={(event) => {
          if (opensOnFocus) setOpen(true);
          onFocus?.(event);
        }}
        onKeyPress={keys.onKeyDown}
      />
      {hasList && (
        <FloatingBelow distance={60} field={frame}>
          <OptionRows
            // The key remounts the list for another text, so that it starts at its top.
            key={value}
            id={id}
            labels={fitting}
            marked={marked}
            maxHeight={maxHeight}
            onPick={pick}
          />
        </FloatingBelow>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ inFront: { zIndex: 1 } });
