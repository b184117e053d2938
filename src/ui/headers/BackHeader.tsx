import type { ReactNode } from 'react';

import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { BackArrowIcon } from '#/images/icons/BackArrowIcon';

import { IconHeader } from './IconHeader';

type BackHeaderProps = { title: string; onBack: () => void; right?: ReactNode; onRightPress?: () => void };

/** A title and the way back, with one text or spinner at the right where a screen needs it. */
export function BackHeader({ title, onBack, right, onRightPress }: BackHeaderProps) {
  const entries = useUnsavedChanges();
  return (
    <IconHeader
      leftIcon={<BackArrowIcon />}
      leftIconPress={() => entries.leave(onBack)}
      leftIconText="Back"
      rightIconText={right}
      rightTextPress={onRightPress}
      title={title}
    />
  );
}
