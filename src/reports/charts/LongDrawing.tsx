import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import Svg from 'react-native-svg';

import { SeenPart } from './SeenPart';

type LongDrawingProps = {
  width: number;
  height: number;
  /** What is seen from one place to another. */
  children: (from: number, to: number) => ReactNode;
};

const pieceWidth = 1000;

/**
 * A drawing of any width, in pieces: Android keeps each as a picture, and ends the app over one that is too large. Only
 * those near the part in sight are drawn, since a chart may be as long as the herd.
 */
export function LongDrawing({ width, height, children }: LongDrawingProps) {
  const seen = useContext(SeenPart);
  return Array.from({ length: Math.ceil(width / pieceWidth) }, (_, index) => {
    const from = index * pieceWidth;
    const to = Math.min(from + pieceWidth, width);
    if (to < seen.from || from > seen.to) return <View key={from} style={{ width: to - from, height }} />;
    return (
      <Svg key={from} height={height} viewBox={`${from} 0 ${to - from} ${height}`} width={to - from}>
        {children(from, to)}
      </Svg>
    );
  });
}
