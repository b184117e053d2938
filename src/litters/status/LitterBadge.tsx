import type { Litter } from '#/api/litters/Litter';
import { FateBadge } from '#/ui/cards/FateBadge';
import { palette } from '#/ui/core/palette';

type LitterBadgeProps = {
  litter: Litter;
  /** Among a breeder's litters the badge is a mere picture, in the colours of that list. */
  host: 'list' | 'breeder';
};

export function LitterBadge({ litter, host }: LitterBadgeProps) {
  const has = { ...litter, sold: litter.sold_at };
  if (host === 'list') {
    return <FateBadge has={has} order={['sold', 'died', 'archived', 'culled', 'butchered']} />;
  }
  const look = { color: litter.archived || litter.butchered ? palette.fainter : palette.primary };
  return (
    <FateBadge
      isPicture
      has={has}
      looks={{ died: look, archived: look, sold: look, culled: look }}
      order={['died', 'butchered', 'archived', 'sold', 'culled']}
    />
  );
}
