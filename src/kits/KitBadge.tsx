import type { Kit } from '#/api/kits/Kit';
import { FateBadge } from '#/ui/cards/FateBadge';
import { palette } from '#/ui/core/palette';

const order = ['sold', 'died', 'archived', 'culled', 'butchered', 'bred', 'foster'] as const;

const looks = {
  listing: {
    sold: { color: palette.undone },
    archived: { color: palette.undone },
    foster: { color: palette.fainter },
  },
  cage: {
    archived: { color: palette.undone },
    butchered: { glyph: 'utensils', color: palette.danger },
    bred: { glyph: 'venus-mars' },
  },
};

export function KitBadge({ kit, host }: { kit: Kit; host: 'listing' | 'cage' }) {
  const isCage = host === 'cage';
  const isBred = isCage && kit.improved === 1;
  return (
    <FateBadge
      has={{
        sold: kit.sold_at,
        died: kit.death_reason,
        archived: kit.archived === 1,
        culled: kit.culled === 1,
        butchered: kit.alive === 0 && (isCage ? kit.improved === 0 : kit.is_butchered === 1),
        bred: isBred,
        foster: kit.foster === 1,
      }}
      // In a cage it matters most that a kit is kept for breeding, whatever else became of it.
      label={isBred ? 'Bred' : undefined}
      looks={looks[host]}
      order={order}
    />
  );
}
