import type { Breeder } from '#/api/breeders/Breeder';
import { sexColor } from '#/breeders/sexColor';
import { BredStatusIcon } from '#/images/icons/StatusIcons';
import { type FateBadge, fateBadges } from '#/ui/lists/fateBadges';
import { StatusBadge } from '#/ui/lists/StatusBadge';

type Badge = Omit<FateBadge, 'color'> & { color?: string; isShown: (breeder: Breeder) => boolean };

const badges = {
  sold: { ...fateBadges.sold, isShown: ({ sold_at }) => Boolean(sold_at) },
  died: { ...fateBadges.died, isShown: ({ died }) => died === 1 },
  archived: { ...fateBadges.archived, isShown: ({ archived }) => archived === 1 },
  butchered: { ...fateBadges.butchered, isShown: ({ butchered }) => butchered === 1 },
  culled: { ...fateBadges.culled, isShown: ({ culled }) => culled === 1 },
  bred: { label: 'Bred', Icon: BredStatusIcon, isShown: ({ pregnant }) => Boolean(pregnant) },
} satisfies Record<string, Badge>;

const order = {
  own: ['sold', 'died', 'archived', 'butchered', 'culled', 'bred'],
  offered: ['bred', 'died', 'archived', 'butchered', 'sold', 'culled'],
} as const;

/** What has become of a breeder, at the corner of its card: the first that applies. */
export function BreederBadge({ breeder, isOffered }: { breeder: Breeder; isOffered: boolean }) {
  const shown = order[isOffered ? 'offered' : 'own'].find((name) => badges[name].isShown(breeder));
  if (!shown) return null;
  const { label, Icon, color }: Badge = badges[shown];
  return (
    <StatusBadge
      icon={<Icon fill={color ?? sexColor(breeder)} height={38} width={38} />}
      label={label}
      style={{ top: 0, left: 2 }}
    />
  );
}
