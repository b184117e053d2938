import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { lockToPortrait, onOrientationChange, unlockOrientation } from '#/platform/orientation';
import { changePhoto } from '#/platform/photoLibrary';
import { AppWindow } from '#/ui/core/AppWindow';
import { MasterView } from '#/ui/core/MasterView';
import { useDeviceInsets } from '#/ui/core/WindowContext';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { CropFrame } from './CropFrame';
import { cutOf, wholeView } from './cropView';
import { CustomCropperFooter } from './CustomCropperFooter';

const frameMargin = 23;
const resultBox = { width: 300, height: 300 };

/** Lets the user cut a square out of a picture and turn it. Its opener gets the result once the screen has gone back. */
export function ImageCropPickerScreen({ navigation, route }: ScreenProps<'ImageCropPicker'>) {
  const { image, onSelectedImage } = route.params;
  const window = useWindowDimensions();
  const insets = useDeviceInsets();
  const [isOpen, setOpen] = useState(true);
  const [quarterTurns, setQuarterTurns] = useState(0);
  const [view, setView] = useState(wholeView);

  useEffect(() => {
    void lockToPortrait();
    const stop = onOrientationChange((orientation) => {
      if (orientation === 'LANDSCAPE') void lockToPortrait();
    });
    return () => {
      stop();
      void unlockOrientation();
    };
  }, []);

  const { width = 1600, height = 2396 } = image;
  const picture = quarterTurns % 2 === 0 ? { width, height } : { width: height, height: width };
  const side = Math.min(window.width, window.height - 180) - 2 * frameMargin;

  function close() {
    setOpen(false);
    navigation.goBack();
  }

  async function finish() {
    setOpen(false);
    const cut = cutOf(view, picture, side);
    const change = { rotation: quarterTurns * 90, cut, box: resultBox, isStretched: true };
    const result = await changePhoto(image.path, change).catch((error: unknown) => {
      console.error('The picture could not be cut.', error);
      return null;
    });
    navigation.goBack();
    if (!result) return;
    const { path, data } = result;
    onSelectedImage?.({ ...resultBox, path, data, filename: image.filename, mime: image.mime });
  }

  return (
    <MasterView>
      <AppWindow animation="none" label="Crop image" visible={isOpen} onBack={close}>
        <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
          <CropFrame
            path={image.path}
            picture={picture}
            quarterTurns={quarterTurns}
            side={side}
            view={view}
            onMove={setView}
          />
          <CustomCropperFooter
            onCancel={close}
            onDone={() => void finish()}
            onRotate={() => {
              // To the left, as its icon says.
              setQuarterTurns((quarterTurns + 3) % 4);
              setView(wholeView);
            }}
          />
        </View>
      </AppWindow>
    </MasterView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#2f3b46' } });
