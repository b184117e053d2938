/*
 * Swaps the cut line for a scrolling copy while `isPassing` is set. The copy's layout gives the
 * full width to `pass`, which starts the animation, and the end of the animation brings the cut
 * line back.
 */
import { useState } from 'react';
import { Animated, Easing, ScrollView, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { isBrowser } from '#/platform/device';

import { AppText } from './AppText';
import { TouchArea } from './TouchArea';

type TickerTextProps = { text: string; fontType?: string; style?: StyleProp<TextStyle> };

/**
 * Milliseconds for the whole way, whatever its length, so a longer text moves faster.
 */
const duration = 6000;

/** One line of text, cut where it is too long. A press scrolls it once to its end. */
export function TickerText({ text, fontType, style }: TickerTextProps) {
  // The width that the text may take, 0 until the first layout.
  const [room, setRoom] = useState(0);
  const [isPassing, setPassing] = useState(false);
  const [offset] = useState(() => new Animated.Value(0));

  function pass(width: number) {
    // The last pass left the offset at its end.
    offset.setValue(0);
    // A text 300 wide in a room of 200 moves to -100. One that fits has nothing hidden and ends at
    // once.
    const hidden = Math.max(0, width - room);
    Animated.timing(offset, {
      toValue: -hidden,
      duration: hidden ? duration : 0,
      easing: Easing.linear,
      useNativeDriver: !isBrowser,
    }).start(() => setPassing(false));
  }

  return (
    <TouchArea isTight style={styles.place} onPress={() => setPassing(true)}>
      <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
        {isPassing ? (
          // Inside a horizontal `ScrollView` the text takes its full width, which `pass` needs.
          <ScrollView horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
            <Animated.View
              style={{ transform: [{ translateX: offset }] }}
              onLayout={({ nativeEvent }) => pass(nativeEvent.layout.width)}
            >
              <AppText fontType={fontType} style={style}>
                {text}
              </AppText>
            </Animated.View>
          </ScrollView>
        ) : (
          <AppText fontType={fontType} numberOfLines={1} style={style}>
            {text}
          </AppText>
        )}
      </View>
    </TouchArea>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: 'stretch' } });
