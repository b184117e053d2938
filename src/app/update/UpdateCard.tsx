/*
 * Draws the update card for the current flow and moves it in and out. The flow's state picks the
 * title, the texts and whether the footer holds buttons or download progress. `useMotion` runs
 * backdrop and card one after the other, and reports through `onGone` when both have left. The
 * owner must keep the card mounted while `isLeaving` is set, or that report never comes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { isBrowser } from '#/platform/device';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

import { ReleaseNotes } from './ReleaseNotes';
import { UpdateButtons } from './UpdateButtons';
import { type UpdateFlow, UpdateState } from './updateFlow';
import { UpdateProgress } from './UpdateProgress';
import { type UpdateTexts, updateTexts } from './updateTexts';

/** How the card looks and what it says. */
export type UpdateCardOptions = UpdateTexts & {
  /** An update from the store can't be put off. */
  storeMandatoryUpdate?: boolean;
  descriptionTitle?: string;
  /**
   * Hides the release notes even when the package has a description.
   */
  isHiddenDescription?: boolean;
  /**
   * Left out, the default of `ReleaseNotes` applies, which is 220.
   */
  descriptionContentMaxHeight?: number;
  /**
   * The four button texts fall back with `??`, so an empty string is kept here, unlike the texts
   * that go through `updateTexts`.
   */
  updateLaterButtonText?: string;
  updateNowButtonText?: string;
  restartLaterButtonText?: string;
  restartNowButtonText?: string;
  modalBackgroundColor?: string;
  /** "scale" lets the card grow; any other value lets it slide down. */
  animationType?: string;
  progressBarColor?: string;
  /**
   * Left out, it is 16, the height of the track that the bar lies in.
   */
  progressBarThickness?: number;
  imageHeaderSource?: ImageSourcePropType;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  versionStyle?: StyleProp<TextStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
};

/**
 * The options come from the app's owner, while the rest is wired up by the dialog around the card.
 */
type UpdateCardProps = UpdateCardOptions & {
  flow: UpdateFlow;
  /** The card has left the screen. */
  onGone: () => void;
  /** Left out where the update can't be put off. */
  onLater?: () => void;
  /**
   * Means restart when the package is installed, and update or open the store before that; the
   * card only changes the button's text.
   */
  onNow: () => void;
};

export function UpdateCard({
  flow,
  onGone,
  onLater,
  onNow,
  animationType = 'scale',
  modalBackgroundColor = 'rgba(35,36,38,0.8)',
  storeMandatoryUpdate = true,
  ...options
}: UpdateCardProps) {
  const { state, updateInfo } = flow;
  const window = useWindowDimensions();
  // Leaves 10 at either side of a narrow window: 390 gives 370, while 800 gives 500.
  const width = Math.min(window.width - 20, widest);
  const { backdrop, card } = useMotion(flow.isLeaving, onGone);
  const texts = updateTexts(options);

  // Starts a whole window height above its place and covers most of the way in the first half: in
  // a window 800 high it goes from -800 to -200 to 0.
  const slide = card.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [-window.height, -window.height / 4, 0],
  });
  // Both ways are driven by the same `card` value, so leaving plays the entrance backwards.
  const growth = { transform: [animationType === 'scale' ? { scale: card } : { translateY: slide }] };
  const isStore = state === UpdateState.NeedStoreUpdate;
  const isUpdated = state === UpdateState.Updated;
  // For the store the option decides, otherwise the package does. Without a package this is
  // undefined, which picks the texts that ask rather than the ones that insist.
  const isMandatory = isStore ? storeMandatoryUpdate : updateInfo?.isMandatory;

  // The version line drops the first character of the label, so "v7" of 1.0.0 reads "Version 1.0.0
  // (7)". Release notes appear only before the package is installed and never on the way to the
  // store. While syncing, the progress takes the place of the buttons, so there is nothing to
  // press.
  return (
    <View style={styles.screen}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: modalBackgroundColor, opacity: backdrop.interpolate(brightening) },
        ]}
      />
      <Animated.View
        style={[
          styles.card,
          { width, maxHeight: 0.8 * window.height, opacity: card.interpolate(brightening) },
          growth,
        ]}
      >
        <View style={[styles.header, options.headerStyle]}>
          {Boolean(options.imageHeaderSource) && (
            <Image resizeMode="contain" source={options.imageHeaderSource} style={styles.picture} />
          )}
          <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={[styles.title, options.titleStyle]}>
            {texts.title(state)}
          </AppText>
          {updateInfo && (
            <AppText style={[styles.version, options.versionStyle]}>
              {`Version ${updateInfo.appVersion} (${updateInfo.label.slice(1)})`}
            </AppText>
          )}
        </View>
        <View style={[styles.body, options.bodyStyle]}>
          <AppText style={styles.text}>
            {texts.option(isStore ? 'NeedUpdateStoreText' : isUpdated ? 'UpdatedText' : 'UpdateText')}
          </AppText>
          {!isStore && !isUpdated && !options.isHiddenDescription && Boolean(updateInfo?.description) && (
            <ReleaseNotes
              maxHeight={options.descriptionContentMaxHeight}
              notes={updateInfo?.description}
              title={options.descriptionTitle}
            />
          )}
          <AppText style={styles.text}>
            {isUpdated
              ? texts.option(isMandatory ? 'RestartMandatoryText' : 'RestartConfirmText')
              : texts.option(isMandatory ? 'UpdateMandatoryText' : 'UpdateConfirmText')}
          </AppText>
        </View>
        <View style={[styles.footer, options.footerStyle]}>
          {state === UpdateState.Syncing ? (
            <UpdateProgress
              color={options.progressBarColor}
              fraction={flow.currentProgress}
              status={texts.status(flow.syncStatus)}
              thickness={options.progressBarThickness}
              width={width - 40}
            />
          ) : (
            <UpdateButtons
              laterText={
                isUpdated
                  ? (options.restartLaterButtonText ?? 'Later')
                  : (options.updateLaterButtonText ?? 'Update later')
              }
              nowText={
                isUpdated
                  ? (options.restartNowButtonText ?? 'Restart now')
                  : (options.updateNowButtonText ?? 'Update now')
              }
              onLater={onLater}
              onNow={onNow}
            />
          )}
        </View>
      </Animated.View>
    </View>
  );
}

// On a tablet a card as wide as the screen is hard to read.
const widest = 500;

/**
 * Opacity runs ahead of the motion: at 0.25 it is already 0.35, and at 0.5 it is 0.7. The clamp
 * keeps it between 0 and 1.
 */
const brightening = { inputRange: [0, 0.5, 1], outputRange: [0, 0.7, 1], extrapolate: 'clamp' as const };

/** The backdrop comes before the card and leaves after it. */
function useMotion(isLeaving: boolean, onGone: () => void) {
  // Kept in state so that every render uses the same two values; new ones would put the card back
  // at its start.
  const [{ backdrop, card }] = useState(() => ({
    backdrop: new Animated.Value(0),
    card: new Animated.Value(0),
  }));
  // Lets the effect call the newest `onGone` without depending on it. As a dependency, a new
  // function on each render would restart the motion.
  const onLeft = useEffectEvent(onGone);

  // Runs on mount to bring the card in, and again whenever `isLeaving` changes. A card that is
  // offered anew while it leaves turns round from where it is, since the timing starts at the
  // current value.
  useEffect(() => {
    // The native driver is left off in the browser, where there is no native animation module.
    const to = (value: Animated.Value) =>
      Animated.timing(value, {
        toValue: isLeaving ? 0 : 1,
        duration: isLeaving ? 250 : 200,
        useNativeDriver: !isBrowser,
      });
    const motion = Animated.sequence(isLeaving ? [to(card), to(backdrop)] : [to(backdrop), to(card)]);
    // `finished` is false when the motion was stopped, so a departure that is cut short doesn't
    // report the card as gone. Arriving doesn't report anything either.
    motion.start(({ finished }) => finished && isLeaving && onLeft());
    // Stops the old sequence before the next one starts, so that the two don't pull at the same
    // values.
    return () => motion.stop();
  }, [isLeaving, backdrop, card]);

  return { backdrop, card };
}

/**
 * The body may shrink when the card reaches 80% of the window's height, which lets the release
 * notes scroll while header and footer stay whole. The footer's fixed height keeps the card from
 * jumping when buttons give way to progress.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    borderRadius: 14,
    backgroundColor: palette.white,
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.3)',
  },
  header: { alignItems: 'center', paddingTop: 20, paddingHorizontal: 20 },
  picture: { width: '100%', height: 120, marginBottom: 12 },
  title: { fontSize: 20, lineHeight: 26, color: palette.primary, textAlign: 'center' },
  version: { marginTop: 4, fontSize: 14, lineHeight: 18, color: palette.muted },
  body: { flexShrink: 1, gap: 12, paddingTop: 16, paddingHorizontal: 20 },
  text: { fontSize: 16, lineHeight: 22, color: palette.text, textAlign: 'center' },
  footer: { justifyContent: 'center', height: 80, paddingHorizontal: 20 },
});
