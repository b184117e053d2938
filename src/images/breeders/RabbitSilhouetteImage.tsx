import { Path, Svg } from '#/images/Svg';

/** Fills the space that it is given. */
export function RabbitSilhouetteImage() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 152 184">
      <Path
        fill="#465156"
        fillRule="evenodd"
        d="M12 98C11 84 22 72 37 67 31 47 31 21 41 7c4-6 11-5 13 2 5 16 5 35 2 52 5-17 14-35 26-45 6-5 12-1 11 6-3 19-13 36-25 49 8 6 12 14 13 22 25-3 48 11 56 35 4 12 5 24 3 33 9-4 16 6 11 14-3 6-10 8-16 6-3 2-7 3-12 3H41c-8 0-9-9-1-11 5-2 10-2 14-2-7-12-11-27-11-43-17 2-30-9-31-24zm24-8a5 5 0 1 0 10 0 5 5 0 1 0-10 0z"
      />
    </Svg>
  );
}
