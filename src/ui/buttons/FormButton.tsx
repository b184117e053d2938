import type { ComponentProps } from 'react';

import { RadiusButton } from './RadiusButton';

/** The button that a form ends with, as wide as the fields above it. */
export function FormButton(props: ComponentProps<typeof RadiusButton>) {
  return <RadiusButton fontSize={17} height={50} progressText="Save changes..." radius={7} {...props} />;
}
