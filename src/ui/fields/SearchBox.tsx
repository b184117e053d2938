import { memo, type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  Keyboard,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { isBrowser } from '#/platform/device';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { FieldInput } from './FieldInput';

/** A callback that may be asynchronous. The box waits for it before the next one, and stops if it fails. */
type Step<Input extends unknown[] = []> = (...input: Input) => unknown;

export type SearchBoxRef = {
  /** Puts the text, or none, into the box and starts typing. */
  focus: (text?: string) => void;
};

type SearchBoxProps = Pick<
  TextInputProps,
  'selectionColor' | 'returnKeyType' | 'keyboardType' | 'autoCapitalize'
> & {
  ref?: Ref<SearchBoxRef>;
  /** The text at first, for a list that is filtered by it already. */
  startText?: string;
  onChangeText?: Step<[text: string]>;
  beforeFocus?: Step;
  onFocus?: Step<[text: string]>;
  afterFocus?: Step;
  beforeSearch?: Step<[text: string]>;
  onSearch?: Step<[text: string]>;
  afterSearch?: Step<[text: string]>;
  beforeCancel?: Step;
  onCancel?: Step;
  afterCancel?: Step;
  placeholder?: string;
  placeholderTextColor?: string;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  inputTextStyle?: StyleProp<TextStyle>;
  tintColorSearch?: string;
  tintColorDelete?: string;
  iconSearch?: ReactElement;
  iconDelete?: ReactElement;
  positionRightDelete?: number;
  editable?: boolean;
  blurOnSubmit?: boolean;
  /** The keyboard stays when the user searches or cancels. */
  keyboardShouldPersist?: boolean;
  autoFocus?: boolean;
  /** An icon clears the search; if this is false, a text button cancels it. */
  useClearButton?: boolean;
  cancelTitle?: string;
  titleCancelColor?: string;
  cancelButtonStyle?: StyleProp<ViewStyle>;
  cancelButtonViewStyle?: StyleProp<ViewStyle>;
  cancelButtonTextStyle?: StyleProp<TextStyle>;
};

const paleGrey = 'rgba(216, 216, 216, 0.6)';

/**
 * The rounded search field above a list. Unlike other fields it may be wrapped in `memo`, because it keeps its text
 * itself and never takes another one from its owner's render.
 */
export const SearchBox = memo(function SearchBox(props: SearchBoxProps) {
  const {
    ref,
    startText = '',
    placeholder = 'Search',
    placeholderTextColor = paleGrey,
    backgroundColor = palette.primary,
    tintColorSearch = paleGrey,
    tintColorDelete = paleGrey,
    editable = true,
    keyboardShouldPersist = false,
    autoFocus = false,
    useClearButton = true,
    cancelTitle = 'Cancel',
  } = props;
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  const input = useRef<TextInput>(null);
  const [keyword, setKeyword] = useState(startText);
  const typed = useRef(startText);
  const isExpanded = useRef(autoFocus || startText !== '');
  const clearIcon = useFade();
  const cancelButton = useFade();
  const [width, setWidth] = useState(useWindowDimensions().width);

  function setText(text: string) {
    typed.current = text;
    setKeyword(text);
  }

  function expand() {
    void clearIcon.fade(typed.current !== '');
    void cancelButton.fade(true);
  }

  function collapse() {
    if (!keyboardShouldPersist) Keyboard.dismiss();
    void clearIcon.fade(false);
    void cancelButton.fade(false);
  }

  async function change(text: string) {
    setText(text);
    await clearIcon.fade(text !== '');
    await latest.current.onChangeText?.(typed.current);
  }

  async function startTyping() {
    await latest.current.beforeFocus?.();
    isExpanded.current = true;
    expand();
    await latest.current.onFocus?.(typed.current);
    await latest.current.afterFocus?.();
  }

  async function search() {
    await latest.current.beforeSearch?.(typed.current);
    if (!keyboardShouldPersist) Keyboard.dismiss();
    await latest.current.onSearch?.(typed.current);
    await latest.current.afterSearch?.(typed.current);
  }

  async function cancel() {
    await latest.current.beforeCancel?.();
    setText('');
    isExpanded.current = false;
    collapse();
    await latest.current.onCancel?.();
    await latest.current.afterCancel?.();
  }

  function layOut(event: LayoutChangeEvent) {
    setWidth(event.nativeEvent.layout.width);
    if (isExpanded.current) expand();
    else collapse();
  }

  useImperativeHandle(ref, () => ({
    focus(text = '') {
      setText(text);
      input.current?.focus();
    },
  }));

  return (
    <View
      style={[styles.box, !useClearButton && styles.cut, props.containerStyle, { backgroundColor }]}
      onLayout={layOut}
    >
      <TouchArea
        accessibilityLabel="Start searching"
        disabled={!editable}
        style={styles.icon}
        tabIndex={-1}
        onPress={() => input.current?.focus()}
      >
        {props.iconSearch ?? <AppIcon name="search" size={14} color={tintColorSearch} />}
      </TouchArea>
      <FieldInput
        ref={input}
        accessibilityLabel={placeholder || 'Search'}
        autoCapitalize={props.autoCapitalize}
        autoFocus={autoFocus}
        blurOnSubmit={props.blurOnSubmit ?? true}
        editable={editable}
        keyboardType={props.keyboardType ?? 'default'}
        placeholder={placeholder || 'SearchBox'}
        placeholderTextColor={placeholderTextColor}
        returnKeyType={props.returnKeyType ?? 'search'}
        selectionColor={props.selectionColor}
        style={[styles.input, props.inputTextStyle]}
        value={keyword}
        onBlur={() => typed.current === '' && run(cancel)}
        onChangeText={(text) => run(() => change(text))}
        onFocus={() => run(startTyping)}
        onSubmitEditing={() => run(search)}
      />
      {useClearButton ? (
        <Animated.View
          pointerEvents={keyword ? 'auto' : 'none'}
          style={{ opacity: clearIcon.shown, right: props.iconDelete && props.positionRightDelete }}
        >
          <TouchArea
            accessibilityLabel="Clear search"
            disabled={!keyword}
            style={styles.icon}
            onPress={() => run(cancel)}
          >
            {props.iconDelete ?? <AppIcon name="times-circle" size={14} color={tintColorDelete} />}
          </TouchArea>
        </Animated.View>
      ) : (
        <Animated.View
          style={[
            props.cancelButtonViewStyle,
            {
              transform: [
                {
                  translateX: cancelButton.shown.interpolate({
                    inputRange: [0, 1],
                    outputRange: [width, 10],
                  }),
                },
              ],
            },
          ]}
        >
          <TouchArea style={[styles.cancel, props.cancelButtonStyle]} onPress={() => run(cancel)}>
            <AppText
              style={[styles.cancelText, { color: props.titleCancelColor }, props.cancelButtonTextStyle]}
            >
              {cancelTitle}
            </AppText>
          </TouchArea>
        </Animated.View>
      )}
    </View>
  );
});

/** An error in an owner's callback only ends the sequence here. The owner tells the user about it. */
function run(steps: () => Promise<void>) {
  steps().catch(console.warn);
}

function useFade() {
  const [shown] = useState(() => new Animated.Value(0));
  return {
    shown,
    /** Resolves at the end, or when the next fade cuts this one off. */
    fade: (isShown: boolean) =>
      new Promise<void>((resolve) => {
        Animated.timing(shown, {
          toValue: isShown ? 1 : 0,
          duration: 200,
          useNativeDriver: !isBrowser,
        }).start(() => resolve());
      }),
  };
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    borderRadius: 10,
  },
  // Hides the cancel button, which waits outside the box.
  cut: { overflow: 'hidden' },
  icon: { alignItems: 'center', justifyContent: 'center', width: 42, height: 40 },
  input: {
    flex: 1,
    height: '100%',
    color: paleGrey,
    fontFamily: ThemeConstants.SF_PRO_DISPLAY,
    fontSize: 15,
  },
  cancel: { justifyContent: 'center', height: 40, paddingHorizontal: 12 },
  cancelText: { fontSize: 12 },
});
