/*
 * Renders the real chat window with a stubbed page and an in-memory secret store, and reads each
 * conversation's parameters from the address that the page receives.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { setChatUser } from './chatUser';
import { openSupportChat, SupportChatWindow } from './supportChat';

const mockSecrets = new Map<string, string>();
const mockPage = jest.fn((_props: { address: string }) => null);
jest.mock('./buildSettings', () => ({ buildSettings: { crispWebsiteId: 'site' } }));
// The wrapper puts off reading `mockPage` until a render, since the hoisted mock's factory runs
// before that constant is set.
jest.mock('./ChatPage', () => ({ ChatPage: (props: { address: string }) => mockPage(props) }));
jest.mock('./secureStore', () => ({
  getSecret: async (key: string) => mockSecrets.get(key) ?? null,
  setSecret: async (key: string, text: string) => void mockSecrets.set(key, text),
}));

/** Opens the chat, closes it, and gives back what its page was asked for. */
async function chat() {
  mockPage.mockClear();
  await act(async () => openSupportChat());
  const address = new URL(mockPage.mock.lastCall?.[0].address ?? 'nothing opened');
  // Without closing, the same address would set no new state, and the next call would find no page
  // rendered.
  fireEvent.press(screen.getByLabelText('Close'));
  return Object.fromEntries(address.searchParams);
}

test('every shake opens the chat, and each user has a conversation that nobody can guess', async () => {
  render(<SupportChatWindow />);
  expect(await chat()).toEqual({ website_id: 'site' });

  setChatUser('ann@example.com', '12');
  const first = await chat();
  // 24 random bytes at two hex digits each make 48 characters.
  expect(first).toMatchObject({ user_email: 'ann@example.com', token_id: expect.stringMatching(/^\w{48}$/) });
  expect(await chat()).toEqual(first);

  setChatUser('bob@example.com', '13');
  expect((await chat()).token_id).not.toBe(first.token_id);
});
