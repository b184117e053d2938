import { Circle, Path, Svg } from '#/images/Svg';
import type { IconProps } from './IconProps';

export function InfoIcon({ color = '#333a3d', size = 19 }: IconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={9} stroke={color} strokeWidth={2} />
      <Path d="M12 11v6M12 7v2" stroke={color} strokeWidth={2} />
    </Svg>
  );
}
