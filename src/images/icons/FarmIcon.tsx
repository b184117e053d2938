import { Path, Svg } from '#/images/Svg';
import type { IconProps } from './IconProps';

export function FarmIcon({ color = '#fff', size = 24 }: IconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path
        d="M3 21V9.5L6.5 5 12 2.5 17.5 5 21 9.5V21zM8 21v-8h8v8m-8 0 8-8m-8 0 8 8M10.5 8h3"
        stroke={color}
        strokeWidth={1.9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
