/*
 * Renders the dialog with the web view and the external opener mocked, then checks the page handed
 * to the web view and how its load requests are answered.
 */
import { render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { openExternal } from '#/platform/openExternal';
import { NoticeDialog } from './NoticeDialog';

jest.mock('#/platform/openExternal', () => ({ openExternal: jest.fn() }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));

test('on a phone a notice leads on by a tap alone, to pages and to the mail program', () => {
  const html = `<META http-equiv="refresh" content="0;url=https://stranger.example"><a href="mailto:a@b.example">Write</a>`;
  render(<NoticeDialog visible buttons={[]} html={html} title="News" onClose={() => {}} />);
  const { source, onShouldStartLoadWithRequest: startsLoad } = screen.UNSAFE_getByType(WebView).props;
  // The upper-case META in the input shows that the tag is disarmed whatever its case.
  expect(source.html).not.toMatch(/<meta[^>]*refresh/i);
  expect(startsLoad({ url: 'about:blank' })).toBe(true);
  // False keeps the web view where it is; the address goes to openExternal instead.
  expect(startsLoad({ url: 'mailto:a@b.example' })).toBe(false);
  expect(jest.mocked(openExternal).mock.calls).toEqual([['mailto:a@b.example']]);
});
