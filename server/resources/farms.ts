/*
 * Manages the farms of an account, each of which owns a separate barn holding its records. Routes
 * work directly on account.farms, and choosing a farm sets account.activeFarmId.
 */
import { refused } from '../http/Reply';
import type { Routes } from '../http/router';
import { newBarn } from '../records/newAccount';
import { finds, pageOf, sorted } from '../records/pages';
import { text } from '../records/values';

export const farmRoutes: Routes = {
  'GET admin/farms': ({ account, query, format }) => {
    // The barn is taken out of each row, so the answer carries the breeder count and not the
    // records themselves.
    const rows = account.farms
      .filter((farm) => finds(query.get('searchQuery'), farm.name, farm.location))
      .map(({ barn, ...farm }) => ({
        ...farm,
        date_added: format.day(farm.date_added),
        breeders_count: barn.breeders.size,
      }));
    return { farms: pageOf(sorted(rows, query.get('order') ?? 'name|asc'), query) };
  },
  'GET admin/farms/list': ({ account, query }) => {
    // This GET changes state: a known active_farm_id becomes the account's active farm, and an
    // unknown one leaves the choice as it was.
    const asked = account.farms.find(({ id }) => String(id) === query.get('active_farm_id'));
    if (!asked) return undefined;
    account.activeFarmId = asked.id;
    return { status: true, active_farm_id: asked.id };
  },
  'POST admin/farms': ({ account, world, body, format }) => {
    const [name, location, notes] = [text(body.name), text(body.location), text(body.notes)];
    if (!name.trim()) return refused({ name: 'The name field is required.' });
    const farm = { id: world.nextId(), name, location, notes, date_added: format.today, barn: newBarn() };
    account.farms.push(farm);
    return { status: true, id: farm.id };
  },
  'PUT admin/farms/:id': ({ account, params, body }) => {
    const farm = account.farms.find(({ id }) => String(id) === params.id);
    if (!farm) return undefined;
    if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
    // Assigning in place leaves the farm's id, date and barn untouched.
    Object.assign(farm, { name: text(body.name), location: text(body.location), notes: text(body.notes) });
    return { status: true };
  },
  'DELETE admin/farms/:id': ({ account, params }) => {
    // An account must keep at least one farm, so this check comes before the removal, whichever id
    // was asked for.
    if (account.farms.length < 2) return { status: false, message: 'The last farm cannot be deleted.' };
    account.farms = account.farms.filter(({ id }) => String(id) !== params.id);
    return { status: true };
  },
};
