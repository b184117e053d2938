import { Path, Svg } from '#/images/Svg';
import type { IconProps } from './IconProps';

export function CalendarIcon({ color = '#333a3d78', size = 16 }: IconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 16 16">
      <Path
        fill={color}
        fillRule="evenodd"
        d="M4 0h1.5v2h5V0H12v2h2a1.5 1.5 0 0 1 1.5 1.5v11A1.5 1.5 0 0 1 14 16H2a1.5 1.5 0 0 1-1.5-1.5v-11A1.5 1.5 0 0 1 2 2h2zM2 6v8.5h12V6zm2 2h2v2H4zm3 0h2v2H7zm3 0h2v2h-2zm-6 3h2v2H4zm3 0h2v2H7z"
      />
    </Svg>
  );
}
