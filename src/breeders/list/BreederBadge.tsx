import type { Breeder } from '#/api/breeders/Breeder';
import { sexColor } from '#/breeders/sexColor';
import { FateBadge } from '#/ui/cards/FateBadge';

const order = {
  own: ['sold', 'died', 'archived', 'butchered', 'culled', 'bred'],
  offered: ['bred', 'died', 'archived', 'butchered', 'sold', 'culled'],
} as const;

export function BreederBadge({ breeder, isOffered }: { breeder: Breeder; isOffered: boolean }) {
  return (
    <FateBadge
      has={{ ...breeder, sold: breeder.sold_at, bred: breeder.pregnant }}
      looks={{ bred: { color: sexColor(breeder) } }}
      order={order[isOffered ? 'offered' : 'own']}
    />
  );
}
