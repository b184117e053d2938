import type { ReactElement } from 'react';
import type { SvgProps } from 'react-native-svg';

import { Circle, G, Path, Svg } from '#/images/Svg';

type StatusIconProps = SvgProps & {
  /** The colour of the disc. */
  fill: string;
};

/** A pictogram of 20 by 20 on a disc with a white ring. */
const statusIcon = (pictogram: ReactElement) =>
  function StatusIcon({ fill, ...svg }: StatusIconProps) {
    return (
      <Svg aria-hidden width={47} height={47} viewBox="0 0 47 47" fill="none" {...svg}>
        <Circle cx={23.5} cy={23.5} r={19.5} fill={fill} />
        <Circle cx={23.5} cy={23.5} r={18.5} stroke="#fff" strokeWidth={2} />
        <G transform="translate(13.5 13.5)">{pictogram}</G>
      </Svg>
    );
  };

const line = { stroke: '#fff', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const ArchivedStatusIcon = statusIcon(
  <Path fill="#fff" fillRule="evenodd" d="M1 3h18v4H1zm1 5.5h16V17H2zm5 2V12h6v-1.5z" />,
);

export const ButcheredStatusIcon = statusIcon(
  <Path
    fill="#FFF9F9"
    d="M18.5 1C12 3.5 6.5 8 3.5 12.5l4.5 4C13 13 17.5 7.5 18.5 1zM3 13.5 1 17l1.5 2 4-2.3z"
  />,
);

export const CulledStatusIcon = statusIcon(
  <G {...line}>
    <Circle cx={4.5} cy={5} r={2.7} />
    <Circle cx={4.5} cy={15} r={2.7} />
    <Path d="M7 6.5 18 15M7 13.5 18 5" />
  </G>,
);

export const DiedStatusIcon = statusIcon(
  <Path
    fill="#fff"
    d="M10 18 2.2 10.2a4.9 4.9 0 0 1 0-6.9 4.8 4.8 0 0 1 6.8 0l1 1 1-1a4.8 4.8 0 0 1 6.8 0 4.9 4.9 0 0 1 0 6.9z"
  />,
);

export const SoldStatusIcon = statusIcon(
  <Path
    {...line}
    d="M14.5 6c-.5-1.6-2.2-2.5-4.5-2.5-2.6 0-4.5 1.2-4.5 3.2 0 4.6 9.3 2 9.3 6.6 0 2-2 3.2-4.8 3.2-2.6 0-4.5-1-5-2.8M10 1v18"
  />,
);

/** The sign of a buck joined to that of a doe. */
export const BredStatusIcon = statusIcon(
  <G {...line}>
    <Circle cx={6.5} cy={8} r={3.7} />
    <Path d="M6.5 12v6.5M3.7 15.5h5.6" />
    <Circle cx={12.5} cy={10} r={3.7} />
    <Path d="m15.2 7.3 3.6-3.6M15 3.5h4v4" />
  </G>,
);
