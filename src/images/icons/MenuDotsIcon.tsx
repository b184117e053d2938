import { Circle, Svg } from '#/images/Svg';
import type { IconProps } from './IconProps';

/** Opens the menu of a row or a record. */
export function MenuDotsIcon({ color = '#fff', size = 24 }: IconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill={color}>
      <Circle cx={12} cy={5} r={2} />
      <Circle cx={12} cy={12} r={2} />
      <Circle cx={12} cy={19} r={2} />
    </Svg>
  );
}
