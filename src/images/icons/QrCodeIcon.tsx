import { Path, Svg } from '#/images/Svg';
import type { IconProps } from './IconProps';

export function QrCodeIcon({ color = '#fff', size = 24 }: IconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        fill={color}
        fillRule="evenodd"
        d="M3 3h8v8H3zm2 2v4h4V5zm8-2h8v8h-8zm2 2v4h4V5zM3 13h8v8H3zm2 2v4h4v-4zm8-2h3v3h-3zm5 0h3v3h-3zm-2.5 3h3v2.5h-3zm-2.5 2h3v3h-3zm5 0h3v3h-3z"
      />
    </Svg>
  );
}
