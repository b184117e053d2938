import type { Kit } from '#/api/kits/Kit';

/** Why a kit can't be weighed, sold or butchered any more; nothing while it can. */
export function whyGone(kit: Kit | null) {
  if (!kit) return 'no longer exists';
  if (kit.sold_at) return 'has been sold';
  if (kit.improved) return 'has become a breeder';
  if (kit.alive === 0) return kit.survived ? 'has been butchered' : 'has died';
  if (kit.culled) return 'has been culled';
  return kit.archived ? 'has been archived' : undefined;
}

export type Departure = NonNullable<ReturnType<typeof whyGone>>;
