import {
  Border1,
  Border1Inner,
  Border2,
  Border2Inner,
  Border3,
  Border3Inner,
  Border4,
  Border4Inner,
} from '#/core/enums/pedigreeFrames';
import type { PedigreeSettings } from '#/core/settings/PedigreeSettings';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import type { PedigreeField } from '#/ui/tables/pedigreeChoices';
import { colorSchemes } from './colorSchemes';

const frames = {
  v1: { outer: Border1, inner: Border1Inner },
  v2: { outer: Border2, inner: Border2Inner },
  v3: { outer: Border3, inner: Border3Inner },
  v4: { outer: Border4, inner: Border4Inner },
};

export type FieldName = (typeof PedigreeField)[number]['name'];
export type CardLook = ReturnType<typeof cardLook>;

/** The row of a table that a setting names; the first one for a setting that is missing or unknown. */
const chosen = <Row>(rows: { v1: Row }, name: string | undefined): Row =>
  new Map(Object.entries(rows)).get(name ?? '') ?? rows.v1;

/** Whether cards show a field. An account that never chose sees them all. */
export const isShown = ({ toggles }: PedigreeSettings, field: FieldName) =>
  !toggles || Boolean(toggles[field]);

/** How the account's settings draw a card. */
export function cardLook(settings: PedigreeSettings) {
  const scheme = chosen(colorSchemes, settings.color_scheme);
  return {
    ...chosen(frames, settings.border_type),
    shows: (field: FieldName) => isShown(settings, field),
    /** Whoever isn't known to be a buck is drawn as a doe. */
    colorsOf(sex: string | null | undefined) {
      const name = sex === 'buck' ? 'buck' : 'doe';
      const fill: string = scheme[name];
      // On white nobody could read it, nor white text on it.
      const isPale = fill === ThemeConstants.DOE3COLOR;
      return {
        icon: sex === 'buck' ? 'mars' : 'venus',
        /** Of frames and fillings. */
        fill,
        /** Of text on such a filling, and on white. */
        onFill: isPale ? palette.text : palette.white,
        ink: isPale ? colorSchemes.v1[name] : fill,
      };
    },
  };
}
