import { showAlert } from '#/platform/alert';
import { apiBaseUri } from '#/platform/buildSettings';
import { platformFetch } from '#/platform/http';
import { AuthService } from './auth/AuthService';
import { BreederService } from './breeders/BreederService';
import { CageCardService } from './cages/CageCardService';
import { LedgerCategoryService } from './finance/LedgerCategoryService';
import { LedgerService } from './finance/LedgerService';
import { HealthService } from './health/HealthService';
import { KitService } from './kits/KitService';
import { LitterService } from './litters/LitterService';
import { ReportsService } from './reports/ReportsService';
import { AccountService } from './settings/AccountService';
import { SettingsService } from './settings/SettingsService';
import { ScheduleService } from './tasks/ScheduleService';
import { TaskService } from './tasks/TaskService';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/device', () => ({
  isAndroid: false,
  deviceFacts: () => ({ app_version: '1.0', device_name: 'iPhone12,1', device_type: 'ios' }),
}));
jest.mock('#/platform/http', () => ({
  platformFetch: jest.fn(),
  signInCookie: () => 'session=1; path=/',
}));
jest.mock('#/core/dates/timeZone', () => ({ timeZone: () => 'Z' }));

const fetchMock = jest.mocked(platformFetch);

function answerWith(body: unknown, status = 200) {
  const headers = { 'content-type': 'application/json' };
  fetchMock.mockReset();
  fetchMock.mockImplementation(async () => new Response(JSON.stringify(body), { status, headers }));
}

beforeEach(() => {
  jest.clearAllMocks();
  answerWith({});
});

const requests: [() => Promise<unknown>, string][] = [
  [() => BreederService.getBreederList(), 'GET admin/breeders/getList?timezone:Z'],
  [() => BreederService.getBreederList(true), 'GET admin/breeders/getList?ailments=1&timezone:Z'],
  [() => BreederService.getEvents(7), 'GET admin/breeders/7/events?archived=0&timezone:Z'],
  [
    () => BreederService.getBreeder('7?x=1'),
    'GET admin/breeders/7%3Fx%3D1?update_weight_format=true&timezone:Z',
  ],
  [
    () => BreederService.getProfileStatistics(7, '2025-01-01', ''),
    'GET admin/reports/profile-statistics?id=7&timezone:Z',
  ],
  [
    () => BreederService.getProfileStatisticsDetail(7, '2025-01-01', '2025-02-01', true),
    'GET admin/reports/litter-profile?from=2025-01-01&to=2025-02-01&id=7&timezone:Z',
  ],
  [
    () => BreederService.savePedigree({ level: 'me', rabbit_breeder_id: 4 }),
    'PUT admin/pedigrees/4 {"level":"me","rabbit_breeder_id":4,"timezone":"Z"}',
  ],
  [
    () => BreederService.deleteBreederMultiple({ breeders: [1, 2] }),
    'DELETE admin/breeders/multiple {"breeders":[1,2]}',
  ],
  [() => LitterService.getLittersList(), 'GET admin/litters/getList?archived=false&&timezone:Z'],
  [() => LitterService.archive(3), 'POST admin/litters/3/archive {"archived":1,"timezone":"Z"}'],
  [() => LitterService.archive(3, true), 'POST admin/litters/3/archive {"archived":0,"timezone":"Z"}'],
  [() => KitService.sold(3, '25'), 'POST admin/kits/3/sold {"sold":1,"value":"25","timezone":"Z"}'],
  [() => KitService.sold(3, '25', true), 'POST admin/kits/3/sold {"sold":0,"timezone":"Z"}'],
  [() => KitService.undoDied(3), 'POST admin/kits/3/revived null'],
  [() => KitService.markKidAsDied(3), 'GET admin/kits/3/died?default_death_reason=true&timezone:Z'],
  [() => TaskService.closeTask(5, '1'), 'GET admin/events/5/reopen?timezone:Z'],
  [() => TaskService.closeTask(5, true), 'GET admin/events/5/reopen?timezone:Z'],
  [() => TaskService.closeTask(5), 'GET admin/events/5/close?timezone:Z'],
  [() => TaskService.deleteTask(5, true), 'DELETE admin/plans/5'],
  [() => ScheduleService.getEvents('EventDate'), 'GET admin/events?for=user&perPage=12&timezone:Z'],
  [() => ScheduleService.getNextLitterId(0), 'GET admin/users/nextLitterId?breeder_id=0&timezone:Z'],
  [
    () => ScheduleService.getBreedChain('05/01/2025'),
    'GET admin/events/breedPlanDummyEvents?date=05/01/2025&timezone:Z',
  ],
  [() => ScheduleService.getMessage('tip'), 'GET data/dashboard/message?last_type="tip"&timezone:Z'],
  [() => ScheduleService.getMessage(null), 'GET data/dashboard/message?last_type=1&timezone:Z'],
  [() => ScheduleService.fetchGenotypes({ buck: 1, doe: 2 }), 'POST admin/fetchGenotypes {"buck":1,"doe":2}'],
  [
    () => CageCardService.getTemplates(0, 'breeder'),
    'GET admin/cage-cards/templates?type=breeder&timezone:Z',
  ],
  [() => CageCardService.getTemplates(), 'GET admin/cage-cards/templates?timezone:Z'],
  [
    () => CageCardService.checkTransferrable(3, { email: 'a@b.example' }),
    'POST admin/kits/3/transfer/check {"email":"a@b.example","timezone":"Z"}',
  ],
  [() => ReportsService.getStatistics('2025-01-01'), 'GET admin/reports/statistics?timezone:Z'],
  [
    () => ReportsService.getGenerationDays('2025-01-01', '2025-02-01', 4),
    'GET admin/reports/gestation-days?from=2025-01-01&to=2025-02-01&category_id=4&timezone:Z',
  ],
  [() => ReportsService.getLitterSize('', '', 0), 'GET admin/reports/litter-size?timezone:Z'],
  [
    () => ReportsService.getKitMortality('Cold & wet', '2025-01-01', '2025-02-01'),
    'GET admin/reports/kit-mortality?filters[]=Cold %26 wet&from=2025-01-01&to=2025-02-01&timezone:Z',
  ],
  [
    () => ReportsService.getInactiveBreeder('', 30),
    'GET admin/reports/inactive-breeders?category_id[]=&days_inactive=30&timezone:Z',
  ],
  [() => LedgerService.archiveLedger(2), 'POST admin/ledger/entries/2/archive {"archived":1,"timezone":"Z"}'],
  [() => HealthService.updateAilments({}, false, 2), 'PUT admin/ailments {"timezone":"Z"}'],
  [() => SettingsService.getSettings(), 'GET admin/users/settings/getDataCurrent?timezone:Z'],
  [
    () => SettingsService.getSettings({ app_version: '1.0', device_name: 'iPhone12,1', device_type: 'ios' }),
    'GET admin/users/settings/getDataCurrent?&app_version=1.0&device_name=iPhone12,1&device_type=ios&timezone:Z',
  ],
  [() => AccountService.deleteAccount('c.0'), 'DELETE auth/data-delete?authorization_code=c.0'],
  [
    () => AuthService.login('a@b.example', 'secret'),
    'POST login {"email":"a@b.example","password":"secret","remember":1,' +
      '"app_version":"1.0","device_name":"iPhone12,1","device_type":"ios"}',
  ],
  [
    () => AuthService.socialConnect('t', 'google'),
    'POST admin/add/social-account?provider=google {"access_token":"t","timezone":"Z"}',
  ],
];

test.each(requests.map(([call, expected]) => [expected, call] as const))('%s', async (expected, call) => {
  await call();
  const [address = '', init] = fetchMock.mock.calls[0] ?? [];
  const request = [init?.method, address.replace(apiBaseUri, ''), init?.body];
  expect(request.filter(Boolean).join(' ')).toBe(expected);
});

test('only the general tasks of the user are general', async () => {
  const rows = [
    { id: 1, type: 'general' },
    { id: 2, type: 'breeder' },
  ];
  answerWith(rows);
  expect((await ScheduleService.getAllEvents(0, 'general')).data).toEqual([rows[0]]);
  expect((await ScheduleService.getAllEvents(3, 'breeder')).data).toEqual(rows);
  answerWith({ message: 'Refused' });
  expect((await ScheduleService.getAllEvents(0, 'general')).data).toBeNull();
});

test('an account without ledger categories has none; a refused list is no list', async () => {
  expect(await LedgerCategoryService.getLedgerCategories()).toEqual({ status: 200, ok: true, data: [] });
  answerWith(null, 404);
  expect((await LedgerCategoryService.getLedgerCategories()).data).toBeNull();
});

test('a sale is only called sold when the server took it', async () => {
  const sale = { date: { iso: '2026-03-10' }, transfer_to: '', kits: [] };
  answerWith({ errors: { date: ['Missing'] } });
  await LitterService.sellKits(3, sale);
  expect(showAlert).not.toHaveBeenCalled();
  answerWith({ status: true });
  await LitterService.sellKits(3, sale);
  expect(showAlert).toHaveBeenCalledWith({ title: 'Success', message: 'All Litter kit sold successfully' });
});

test('a social account that the server does not know gives no session, and a message after a second', async () => {
  jest.useFakeTimers();
  answerWith({ success: false, message: 'Unknown' }, 422);
  expect(await AuthService.socialAppleLogin('token', 'apple')).toEqual({});
  expect(showAlert).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Unknown' }));
  jest.useRealTimers();
});
