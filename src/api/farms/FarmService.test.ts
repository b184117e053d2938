import { isProcessed } from '#/core/requests/isProcessed';
import { isRefused } from '#/core/requests/refusal';
import { platformFetch } from '#/platform/http';
import { FarmService } from './FarmService';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const page = 'text/html; charset=UTF-8';

// After "not judged", requests for records fail until the server can be asked again.
test.each([
  ['done', 200, 'application/json', '{"status":true}', 'done'],
  ['done without a word', 200, 'application/json', '', 'done'],
  ["a hotel's sign-in page", 200, page, '<h1>Welcome</h1>', 'not judged'],
  ['a server that is down', 503, page, '<h1>Down</h1>', 'not judged'],
  ['a missing right, told by a page', 403, page, '<h1>Forbidden</h1>', 'refused'],
  ['a missing right without a word', 403, 'text/plain', '', 'refused'],
])('a change of farm: %s', async (_name, status, type, body, outcome) => {
  jest
    .mocked(platformFetch)
    .mockResolvedValue(new Response(body, { status, headers: { 'content-type': type } }));
  const answer = await FarmService.FarmChangeHandle(7);
  expect(isRefused(answer) ? (isProcessed(answer) ? 'refused' : 'not judged') : 'done').toBe(outcome);
});
