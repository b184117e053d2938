import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

type TabIconProps = { color: string; size?: number };

/** A rabbit's head with its ears up, within 22 by 22. */
function Rabbit() {
  return (
    <>
      <Ellipse cx={8} cy={6} rx={2} ry={5} transform="rotate(-8 8 6)" />
      <Ellipse cx={14} cy={6} rx={2} ry={5} transform="rotate(8 14 6)" />
      <Ellipse cx={11} cy={15} rx={6} ry={5.5} />
    </>
  );
}

export function DashboardIcon({ color, size = 22 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 22 22" fill={color}>
      <Path d="M4 2h5a2 2 0 0 1 2 2v6a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1V4a2 2 0 0 1 2-2z" />
      <Path d="M14 2h4a2 2 0 0 1 2 2v2a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1V3a1 1 0 0 1 1-1z" />
      <Path d="M14 9h5a1 1 0 0 1 1 1v8a2 2 0 0 1-2 2h-4a1 1 0 0 1-1-1v-9a1 1 0 0 1 1-1z" />
      <Path d="M3 13h7a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H4a2 2 0 0 1-2-2v-4a1 1 0 0 1 1-1z" />
    </Svg>
  );
}

export function BreedersIcon({ color, size = 22 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 22 22" fill={color}>
      <Rabbit />
    </Svg>
  );
}

export function LittersIcon({ color, size = 22 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 22 22" fill={color}>
      <G transform="translate(5.5 0) scale(0.5)">
        <Rabbit />
      </G>
      <G transform="translate(-0.5 10.5) scale(0.5)">
        <Rabbit />
      </G>
      <G transform="translate(11.5 10.5) scale(0.5)">
        <Rabbit />
      </G>
    </Svg>
  );
}

export function TasksIcon({ color, size = 22 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 22 22" fill={color}>
      <Path
        fillRule="evenodd"
        d="M8 2h6a1 1 0 0 1 1 1h2a2 2 0 0 1 2 2v13a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h2a1 1 0 0 1 1-1zm7.7 7.3-1.4-1.4-4.3 4.3-2.3-2.3-1.4 1.4 3.7 3.7z"
      />
    </Svg>
  );
}

export function MoreIcon({ color, size = 22 }: TabIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 22 22" fill={color}>
      <Circle cx={4} cy={11} r={2.2} />
      <Circle cx={11} cy={11} r={2.2} />
      <Circle cx={18} cy={11} r={2.2} />
    </Svg>
  );
}
