import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { platformFetch } from '#/platform/http';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { AddLitterModal } from './AddLitterModal';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

test('a litter shows in the lists also when its form was left before the server had answered', async () => {
  let create: (answer: Response) => void = () => {};
  const headers = { 'content-type': 'application/json' };
  jest
    .mocked(platformFetch)
    .mockImplementation((_, init) =>
      init?.method === 'POST'
        ? new Promise((resolve) => (create = resolve))
        : Promise.resolve(new Response('[]', { headers })),
    );
  const loadLitters = jest.fn();
  render(
    <AddLitterModal closeModal={jest.fn()} loadLitters={loadLitters} navigation={{} as AppNavigation} />,
  );
  fireEvent.changeText(screen.getByLabelText('# Live Kits'), '6');
  await act(async () => fireEvent.press(screen.getByText('Save')));
  screen.unmount();
  expect(loadLitters).not.toHaveBeenCalled();
  await act(async () => create(new Response('{"id":1}', { headers })));
  expect(loadLitters).toHaveBeenCalledTimes(1);
});
