import { Path, Svg } from '#/images/Svg';

type TabIconProps = { color: string };

/** One shape an icon: the tab bar is part of every start, and each shape costs it. */
function TabIcon({ color, shape }: TabIconProps & { shape: string }) {
  return (
    <Svg width={22} height={22} viewBox="0 0 22 22" fill={color}>
      <Path d={shape} />
    </Svg>
  );
}

const dashboard =
  'M4 2h5a2 2 0 0 1 2 2v6a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1V4a2 2 0 0 1 2-2z' +
  'M14 2h4a2 2 0 0 1 2 2v2a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1V3a1 1 0 0 1 1-1z' +
  'M14 9h5a1 1 0 0 1 1 1v8a2 2 0 0 1-2 2h-4a1 1 0 0 1-1-1v-9a1 1 0 0 1 1-1z' +
  'M3 13h7a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H4a2 2 0 0 1-2-2v-4a1 1 0 0 1 1-1z';
// A rabbit's head with its ears up.
const breeder =
  'M6 6.3A2 5-8 0 0 10 5.7A2 5-8 0 0 6 6.3zM12 5.7A2 5 8 0 0 16 6.3A2 5 8 0 0 12 5.7z' +
  'M5 15A6 5.5 0 0 0 17 15A6 5.5 0 0 0 5 15z';
// Three of them, at half the size.
const litter =
  'M8.5 3.1A1 2.5-8 0 0 10.5 2.9A1 2.5-8 0 0 8.5 3.1zM11.5 2.9A1 2.5 8 0 0 13.5 3.1A1 2.5 8 0 0 11.5 2.9z' +
  'M8 7.5A3 2.8 0 0 0 14 7.5A3 2.8 0 0 0 8 7.5z' +
  'M2.5 13.6A1 2.5-8 0 0 4.5 13.4A1 2.5-8 0 0 2.5 13.6zM5.5 13.4A1 2.5 8 0 0 7.5 13.6A1 2.5 8 0 0 5.5 13.4z' +
  'M2 18A3 2.8 0 0 0 8 18A3 2.8 0 0 0 2 18z' +
  'M14.5 13.6A1 2.5-8 0 0 16.5 13.4A1 2.5-8 0 0 14.5 13.6zM17.5 13.4A1 2.5 8 0 0 19.5 13.6A1 2.5 8 0 0 17.5 13.4z' +
  'M14 18A3 2.8 0 0 0 20 18A3 2.8 0 0 0 14 18z';
const tasks =
  'M8 2h6a1 1 0 0 1 1 1h2a2 2 0 0 1 2 2v13a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h2a1 1 0 0 1 1-1z' +
  'm7.7 7.3-1.4-1.4-4.3 4.3-2.3-2.3-1.4 1.4 3.7 3.7z';
const more =
  'M1.8 11A2.2 2.2 0 0 0 6.2 11A2.2 2.2 0 0 0 1.8 11zM8.8 11A2.2 2.2 0 0 0 13.2 11A2.2 2.2 0 0 0 8.8 11z' +
  'M15.8 11A2.2 2.2 0 0 0 20.2 11A2.2 2.2 0 0 0 15.8 11z';

export const DashboardIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={dashboard} />;
export const BreedersIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={breeder} />;
export const LittersIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={litter} />;
export const TasksIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={tasks} />;
export const MoreIcon = (icon: TabIconProps) => <TabIcon {...icon} shape={more} />;
