/** Browsers need nothing around what can be swiped, and load the gestures with the first of it. */
export { View as GestureRoot } from 'react-native';
