import { platformFetch } from './http';
import { forgetAnalyticsUser, startAnalytics, trackEvent } from './mixpanel.web';

jest.mock('./buildSettings', () => ({ buildSettings: { mixpanelToken: 'key' } }));
jest.mock('./http', () => ({ platformFetch: jest.fn(async () => {}) }));

test('in browsers each event is sent once, and nothing of a user after the sign-out', async () => {
  const fetchMock = jest.mocked(platformFetch);
  const sent = () =>
    fetchMock.mock.calls.map(([, init]) => JSON.parse((init?.body as URLSearchParams).get('data')!)[0]);
  await startAnalytics({ id: '7', email: 'ann@barn.test' });
  await Promise.all([trackEvent('Kit marked as sold', { 'Kit ID': 3 }), trackEvent('Kit transfered')]);
  expect(sent().map(({ event }) => event)).toEqual([undefined, 'Kit marked as sold', 'Kit transfered']);
  expect(sent()[1].properties).toMatchObject({ distinct_id: '7', 'Kit ID': 3 });

  fetchMock.mockClear();
  await forgetAnalyticsUser();
  await trackEvent('Create kit');
  expect(JSON.stringify(sent())).not.toMatch(/ann@|"7"/);
});
