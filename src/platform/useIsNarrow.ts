import { useWindowDimensions } from 'react-native';

/** Whether the window is narrower than this. */
export function useIsNarrow(width: number): boolean {
  return useWindowDimensions().width < width;
}
