import { Path, Svg } from '../Svg';

type TabIconProps = { color: string; size?: number };

/** One shape an icon: the tab bar is part of every start, and each shape costs it. */
function TabIcon({ color, size = 22, shape }: TabIconProps & { shape: string }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 22 22" fill={color}>
      <Path d={shape} />
    </Svg>
  );
}

/** An ellipse as a path, leaning to the right by some degrees. */
function ellipse(x: number, y: number, width: number, height: number, lean = 0): string {
  const angle = (lean * Math.PI) / 180;
  const [dx, dy] = [width * Math.cos(angle), width * Math.sin(angle)];
  const arc = `A${width} ${height} ${lean} 0 0`;
  return `M${x - dx} ${y - dy}${arc} ${x + dx} ${y + dy}${arc} ${x - dx} ${y - dy}z`;
}

/** A rabbit's head with its ears up, within 22 by 22 at full size. */
function rabbit(x: number, y: number, size: number): string {
  const part = (cx: number, cy: number, rx: number, ry: number, lean?: number) =>
    ellipse(x + cx * size, y + cy * size, rx * size, ry * size, lean);
  return part(8, 6, 2, 5, -8) + part(14, 6, 2, 5, 8) + part(11, 15, 6, 5.5);
}

const dashboard =
  'M4 2h5a2 2 0 0 1 2 2v6a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1V4a2 2 0 0 1 2-2z' +
  'M14 2h4a2 2 0 0 1 2 2v2a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1V3a1 1 0 0 1 1-1z' +
  'M14 9h5a1 1 0 0 1 1 1v8a2 2 0 0 1-2 2h-4a1 1 0 0 1-1-1v-9a1 1 0 0 1 1-1z' +
  'M3 13h7a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H4a2 2 0 0 1-2-2v-4a1 1 0 0 1 1-1z';
const breeder = rabbit(0, 0, 1);
const litter = rabbit(5.5, 0, 0.5) + rabbit(-0.5, 10.5, 0.5) + rabbit(11.5, 10.5, 0.5);
const tasks =
  'M8 2h6a1 1 0 0 1 1 1h2a2 2 0 0 1 2 2v13a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h2a1 1 0 0 1 1-1z' +
  'm7.7 7.3-1.4-1.4-4.3 4.3-2.3-2.3-1.4 1.4 3.7 3.7z';
const more = ellipse(4, 11, 2.2, 2.2) + ellipse(11, 11, 2.2, 2.2) + ellipse(18, 11, 2.2, 2.2);

export const DashboardIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={dashboard} />;
export const BreedersIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={breeder} />;
export const LittersIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={litter} />;
export const TasksIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={tasks} />;
export const MoreIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={more} />;
