import { startCrashReports } from './crashReports';

const mockInit = jest.fn();
jest.mock('./buildSettings', () => ({ buildSettings: { sentryDsn: 'https://key@reports.example/1' } }));
jest.mock('@sentry/react-native', () => ({ init: mockInit, mobileReplayIntegration: () => ({}) }));

test('the steps before a crash name no animal, no person and no secret', async () => {
  startCrashReports();
  await new Promise((resolve) => setTimeout(resolve, 0));
  const { beforeBreadcrumb } = mockInit.mock.lastCall[0];
  const tap = {
    category: 'ui.click',
    message: 'div > button[aria-label="Menu of "Juniper""][role="button"]',
  };
  expect(beforeBreadcrumb(tap).message).toBe('div > button');
  const upload = { category: 'fetch', data: { url: 'https://host/up?signature=x', method: 'POST' } };
  expect(beforeBreadcrumb(upload).data).toEqual({ url: 'https://host/up', method: 'POST' });
});
