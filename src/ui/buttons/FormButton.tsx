import type { ComponentProps } from 'react';

import { RadiusButton } from './RadiusButton';

/** The button that a form ends with, as wide as the fields above it. */
export function FormButton({
  progressText = 'Save changes...',
  ...button
}: ComponentProps<typeof RadiusButton>) {
  return <RadiusButton fontSize={17} height={50} progressText={progressText} radius={7} {...button} />;
}
