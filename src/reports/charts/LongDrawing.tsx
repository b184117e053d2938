import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

type LongDrawingProps = {
  width: number;
  height: number;
  /** What is seen from one place to another. */
  children: (from: number, to: number) => ReactNode;
};

const pieceWidth = 1000;

/** A drawing of any width, in pieces: Android keeps each as a picture, and ends the app over one that is too large. */
export function LongDrawing({ width, height, children }: LongDrawingProps) {
  return Array.from({ length: Math.ceil(width / pieceWidth) }, (_, index) => {
    const from = index * pieceWidth;
    const to = Math.min(from + pieceWidth, width);
    return (
      <Svg key={from} height={height} viewBox={`${from} 0 ${to - from} ${height}`} width={to - from}>
        {children(from, to)}
      </Svg>
    );
  });
}
