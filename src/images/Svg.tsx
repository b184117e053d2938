/** What drawings are made of. Charts, which need more of it, take the library itself. */
export { Circle, G, Path, Svg } from 'react-native-svg';
