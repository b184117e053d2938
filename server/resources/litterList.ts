/*
 * Selects and orders the litters for the paged list. A litter has to pass the status, every
 * filter, both date ranges and the search; the caller cuts the page and renders it.
 */
import type { AccountCall } from '../http/router';
import type { Barn, Litter } from '../records/Barn';
import { fateOf, kitsOf } from '../records/fates';
import { contains, finds, sorted, within } from '../records/pages';
import { flag } from '../records/values';

/** Without a status only the litters in the barn are listed, with several those that have one of them. */
function hasStatus(litter: Litter, barn: Barn, query: URLSearchParams): boolean {
  if (flag(query.get('all'))) return true;
  // Whether a litter was butchered is worked out from its kits, not stored with it.
  const butchered = !!fateOf(kitsOf(litter, barn)).butchered_at;
  const [archivedAsked, butcheredAsked] = [flag(query.get('archived')), flag(query.get('butchered'))];
  if (!archivedAsked && !butcheredAsked) return !litter.archived && !butchered;
  // When both are asked for, either one is enough.
  return Boolean((archivedAsked && litter.archived) || (butcheredAsked && butchered));
}

/** The litters that the query's status, filters and search leave, in its order. */
export function listLitters({ barn, query, format }: AccountCall): Litter[] {
  const filter = (name: string) => query.get(`filters[${name}]`) ?? '';
  // The name is closed and reopened inside the brackets: "born][from" makes the key
  // filters[born][from].
  const range = (name: string) =>
    [format.readDay(filter(`${name}][from`)), format.readDay(filter(`${name}][to`))] as const;
  const [born, bred] = [range('born'), range('bred')];
  // Parents are looked up so that a search also finds litters by their names; a parent not in the
  // barn gives undefined.
  const parentNames = (litter: Litter) =>
    [litter.father_id, litter.mother_id].map((id) => barn.breeders.get(id)?.name);
  const rows = [...barn.litters.values()].filter(
    (litter) =>
      hasStatus(litter, barn, query) &&
      (['given_id', 'prefix', 'cage'] as const).every((name) => contains(litter[name], filter(name))) &&
      (!filter('buck') || String(litter.father_id) === filter('buck')) &&
      (!filter('doe') || String(litter.mother_id) === filter('doe')) &&
      within(litter.born, ...born) &&
      within(litter.bred, ...bred) &&
      finds(query.get('searchQuery'), litter.given_id, litter.cage, litter.breed, ...parentNames(litter)),
  );
  return sorted(rows, query.get('order') ?? 'born|asc');
}
