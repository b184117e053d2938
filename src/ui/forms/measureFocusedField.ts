import { TextInput, type View } from 'react-native';

/** Tells where the text field in use stands, counted from the top of the frame around it. */
export function measureFocusedField(frame: View | null, tell: (top: number, bottom: number) => void) {
  TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, top, _width, height) =>
    frame?.measureInWindow((_frameX, frameTop) => tell(top - frameTop, top - frameTop + height)),
  );
}
