import { TextInput, type View } from 'react-native';

type Measured = Pick<View, 'measureInWindow'>;

/** Measures where a part of a form, by default the focused field, stands from the top of the frame around it. */
export function measureField(
  frame: View | null,
  tell: (top: number, bottom: number) => void,
  part: Measured | null = TextInput.State.currentlyFocusedInput(),
) {
  part?.measureInWindow((_x, top, _width, height) =>
    frame?.measureInWindow((_frameX, frameTop) => tell(top - frameTop, top - frameTop + height)),
  );
}
