import type { PermissionFlags } from '#/state/permissions/permissionTable';
import { hideViewReducer } from '#/state/permissions/hideViewReducer';

import { menuSections } from './menuSections';

const allGranted = hideViewReducer(undefined, { type: 'start' });
const account = { userData: undefined, chainsData: [], litChains: [], treatChains: [], AfterSave: () => {} };

function menu(denied: Partial<PermissionFlags> = {}, facts = {}) {
  return menuSections({
    navigation: { navigate: () => {} },
    permissions: { ...allGranted, ...denied },
    managesFarms: true,
    hasNewReports: true,
    account,
    links: { production: false },
    ...facts,
  });
}

const titles = (sections: ReturnType<typeof menu>) => sections.map(({ title }) => title);
const labels = (sections: ReturnType<typeof menu>) =>
  sections.flatMap(({ entries }) => entries.map(({ label }) => label));

test('the menu shows what the user may see and what the build has an address for', () => {
  expect(titles(menu())).toEqual(['Finance', 'Other Menu', 'QR Code', 'Settings', 'Account', 'About']);
  expect(titles(menu({ financeView: false, rabbitView: false }))).toEqual(['Settings', 'Account', 'About']);

  const some = labels(menu({ healthView: false, scheduleView: false }, { managesFarms: false }));
  expect(some).toEqual(expect.arrayContaining(['Schedule', 'Cage Cards', 'Reports', 'Rabbitry']));
  for (const hidden of ['Health', 'Queue History', 'Manage Farms', 'Email'])
    expect(some).not.toContain(hidden);

  const links = { production: false, supportEmail: 'help@quillmere.example' };
  expect(labels(menu({}, { links }))).toContain('Email');
});
