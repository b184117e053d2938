import { addDays } from '../records/days';
import { activeFarm, type Account, type World } from '../records/World';

const areas = [
  'breeders_litters_kits',
  'schedule',
  'health',
  'finances',
  'cage_cards',
  'reports',
  'attachments',
];
const rights = (names: string[], ...kinds: string[]) =>
  names.flatMap((name) => kinds.map((kind) => `${name}_${kind}`));

const roles = [
  {
    display_name: 'Barn hand',
    description: 'Feeds, weighs and marks what is done.\nSees no money.',
    permissions: [...rights(['breeders_litters_kits', 'schedule', 'health'], 'view', 'edit')],
  },
  {
    display_name: 'Bookkeeper',
    description: '',
    permissions: rights(['finances', 'reports'], 'view', 'edit'),
  },
  {
    display_name: 'Partner',
    description: 'Runs the rabbitry while we are at shows, and may do all that we do except selling it.',
    permissions: rights(areas, 'view', 'edit', 'delete'),
  },
];

const people = [
  {
    first_name: 'Wes',
    last_name: 'Ashby',
    email: 'wes.ashby@example.com',
    role: 2,
    is_invited: 1,
    user_id: 901,
  },
  {
    first_name: 'Juno',
    last_name: 'Park',
    email: 'juno.park@example.com',
    role: 0,
    is_invited: 1,
    user_id: null,
  },
  {
    first_name: 'Imre',
    last_name: 'Kovacs',
    email: 'imre@example.com',
    role: 1,
    is_invited: 0,
    user_id: null,
  },
] as const;

/** Who else works in the rabbitry, what they may do, and what one of them has done. */
export function fillTeam(account: Account, world: World) {
  const ids = roles.map((role) => {
    const id = world.nextId();
    account.roles.set(id, { id, ...role });
    return id;
  });
  for (const { role, ...person } of people) {
    const id = world.nextId();
    account.subUsers.set(id, { ...person, id, phone: '', role_id: ids[role] ?? 0, activity: [] });
  }
  const [partner] = account.subUsers.values();
  const breeders = [...activeFarm(account).barn.breeders.values()].slice(0, 24);
  partner?.activity.push(
    ...breeders.map(({ id, name }, index) => ({
      created_at: `${addDays(world.today(), -index)} 07:${10 + index}:00`,
      description: index % 5 ? `Weighed ${name}` : '',
      endpoint: `admin/breeders/${id}/weight`,
      response: index % 7 === 3 ? 'The weight field is required.' : '',
    })),
  );
}
