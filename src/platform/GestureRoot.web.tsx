/** Browsers need no root for gestures. Their library is loaded with the first component that can be swiped. */
export { View as GestureRoot } from 'react-native';
