import { Path, Svg } from '#/images/Svg';
import type { IconProps } from './IconProps';

/** The way back in the headers of the newer screens. */
export function BackArrowIcon({ color = '#fff', size = 30 }: IconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 30 30" fill="none">
      <Path
        d="M18 7.5 10.5 15l7.5 7.5"
        stroke={color}
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
