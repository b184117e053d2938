import { palette } from '#/ui/core/palette';

export type FooterButton = {
  title: string;
  onPress?: () => void;
  isDisabled?: boolean;
  isRedButton?: boolean;
};

/** "question" never greys its first button, whatever follows it. */
export type FooterVariant = 'plain' | 'question';

type FooterLook = { color: string; isBold: boolean };

const red = '#FF0000';
const blue = '#15A4FA';

/** The colours depend on the number of buttons and on each one's place, not on `isRedButton` alone. */
export function footerLooks(buttons: FooterButton[], variant: FooterVariant = 'plain'): FooterLook[] {
  const count = Math.min(buttons.length, 3);
  return buttons.slice(0, 3).map(({ isRedButton }, index) => ({
    color: colorOf(index, count, isRedButton, variant),
    isBold: index > 0,
  }));
}

function colorOf(index: number, count: number, isRed: boolean | undefined, variant: FooterVariant): string {
  if (index === 0 && count > 1) {
    if (count === 3 && variant === 'plain') return palette.fainter;
    return isRed === false ? blue : red;
  }
  if (index === 2 && variant === 'plain') return red;
  return isRed === true ? red : blue;
}
