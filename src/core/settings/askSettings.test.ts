import { AppEventBus, EventSubscription } from '#/core/events';
import { withRequestOptions } from '#/core/requests/send';
import { removeFarmRecords } from '#/core/storage/farmRecords';
import { platformFetch } from '#/platform/http';
import { askSettings, countAccountSave } from './askSettings';
import { GlobalSettings } from './GlobalSettings';

jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/core/storage/farmRecords', () => ({ removeFarmRecords: jest.fn() }));

const answer = (date_format_js: string, weight_slug: string) =>
  new Response(JSON.stringify({ user: { date_format_js, weight_slug } }), {
    headers: { 'content-type': 'application/json' },
  });
const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

test('an answer that is overtaken by a later one brings nothing back', async () => {
  Object.assign(GlobalSettings, { DateFormat: 'MM/DD/YYYY', WeightUnit: 'lbs' });
  let arrive = (_: Response) => {};
  jest
    .mocked(platformFetch)
    .mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
    .mockImplementation(async () => answer('DD/MM/YYYY', 'kg'));
  const early = askSettings();
  await nextTurn();
  await askSettings();
  arrive(answer('MM/DD/YYYY', 'lbs'));
  expect((await early).data?.user).toMatchObject({ weight_slug: 'kg' });
  expect(GlobalSettings).toMatchObject({ DateFormat: 'DD/MM/YYYY', WeightUnit: 'kg' });
});

test('what was asked before a save of the account brings nothing back, also while newer formats are applied', async () => {
  Object.assign(GlobalSettings, { DateFormat: 'MM/DD/YYYY', WeightUnit: 'lbs' });
  const arrive: ((answer: Response) => void)[] = [];
  const later = () => new Promise<Response>((resolve) => arrive.push(resolve));
  jest
    .mocked(platformFetch)
    .mockImplementationOnce(later)
    .mockImplementationOnce(later)
    .mockImplementation(async () => answer('DD/MM/YYYY', 'kg'));
  let removed = () => {};
  jest.mocked(removeFarmRecords).mockReturnValueOnce(new Promise((resolve) => (removed = resolve)));
  const asked = [askSettings(), askSettings()];
  await nextTurn();
  arrive[0]?.(answer('DD/MM/YYYY', 'kg'));
  await nextTurn();
  countAccountSave();
  removed();
  await asked[0];
  arrive[1]?.(answer('MM/DD/YYYY', 'lbs'));
  await asked[1];
  expect(GlobalSettings).toMatchObject({ DateFormat: 'DD/MM/YYYY', WeightUnit: 'kg' });
});

test('a currency that another device has chosen is followed, too', async () => {
  const user = { date_format_js: 'MM/DD/YYYY', weight_slug: 'lbs' };
  Object.assign(GlobalSettings, { DateFormat: user.date_format_js, WeightUnit: 'lbs', Currency: 'USD' });
  const headers = { 'content-type': 'application/json' };
  const body = JSON.stringify({ user: { ...user, currency: 'GBP' } });
  jest.mocked(platformFetch).mockImplementation(async () => new Response(body, { headers }));
  await askSettings();
  expect(GlobalSettings.Currency).toBe('GBP');
});

test('a question in the background stays there when it is asked again', async () => {
  const ended = jest.fn();
  const watch = AppEventBus.subscribe(EventSubscription.SessionEnded, ended);
  jest
    .mocked(platformFetch)
    .mockImplementationOnce(async () => {
      countAccountSave();
      return new Response('{}', { headers: { 'content-type': 'application/json' } });
    })
    .mockImplementation(async () => new Response('{}', { status: 401 }));
  await expect(withRequestOptions({ isBackground: true }, askSettings)).rejects.toThrow();
  watch.remove();
  expect(ended).not.toHaveBeenCalled();
});
