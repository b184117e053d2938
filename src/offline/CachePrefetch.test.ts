import {
  getBreederPlans,
  getBreedersDoe,
  getBreedersList,
  getLittersList,
  setBreedersDoe,
} from '#/api/LocalCache';
import { SetGlobalSettings } from '#/core/settings/GlobalSettings';
import { platformFetch } from '#/platform/http';
import { prefetchAll } from './CachePrefetch';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/secureStore', () => ({ getSecret: async () => 'session=1' }));

const rabbit = { id: 1, name: 'Clover', sex: 'doe' } as const;

const answers: Record<string, [number, unknown]> = {
  'breeders/getList': [403, { message: 'Forbidden' }],
  'litters/getList': [200, { message: 'Refused' }],
  'plans/breeders': [200, { bucks: [] }],
  'users/plans': [
    200,
    [
      { id: 1, date: '01/02/2025', name: 'February' },
      { id: 2, date: '30/01/2025', name: 'January' },
    ],
  ],
};

test('the lists leave in order, and only accepted ones replace the cached', async () => {
  SetGlobalSettings('USD', 'DD/MM/YYYY', 'DD MMM', 'lbs', '', {});
  await setBreedersDoe([rabbit]);
  const asked: string[] = [];
  jest.mocked(platformFetch).mockImplementation(async (address) => {
    const path = address.replace(/^.*?admin\/|\?.*/g, '');
    asked.push(path);
    const [status, body] = answers[path] ?? [200, []];
    return new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
  });
  await prefetchAll();
  expect(asked).toEqual([
    'breeders/getList',
    'litters/getList',
    'plans/breeders',
    'events/breedPlanDummyEvents',
    'users/plans',
    'events/litterPlanDummyEvents',
    'breeders/categories',
  ]);
  expect(await getBreedersList()).toBeNull();
  expect(await getLittersList()).toBeNull();
  expect(await getBreedersDoe()).toEqual([rabbit]);
  expect((await getBreederPlans())?.map((plan) => plan.searchName)).toEqual([
    '30 Jan January',
    '01 Feb February',
  ]);
});
