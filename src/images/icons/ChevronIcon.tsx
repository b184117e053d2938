import { Path, Svg } from '#/images/Svg';
import type { IconProps } from './IconProps';

const shapes = { left: 'm15 18-6-6 6-6', right: 'm9 18 6-6-6-6', down: 'm6 9 6 6 6-6', up: 'm18 15-6-6-6 6' };

export function ChevronIcon({
  direction,
  color = '#979797',
  size = 20,
}: IconProps & { direction: keyof typeof shapes }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path
        d={shapes[direction]}
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
