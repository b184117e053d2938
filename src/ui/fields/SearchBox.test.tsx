import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { SearchBox } from './SearchBox';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function open() {
  const calls: string[] = [];
  const call = (name: string) => (text?: string) =>
    void calls.push(text === undefined ? name : `${name} ${text}`);
  render(<SearchBox onCancel={call('cancel')} onChangeText={call('change')} onSearch={call('search')} />);
  return { calls, field: screen.getByPlaceholderText('Search') };
}

test('reports what is typed, and searches for it', async () => {
  const { calls, field } = open();
  fireEvent.changeText(field, 'ab');
  await pass(250);
  expect(calls).toEqual(['change ab']);
  fireEvent(field, 'submitEditing');
  await pass(0);
  expect(calls.at(-1)).toBe('search ab');
});

test('keeps its text when it is left, and tells of a cancelled search, not of a changed text', async () => {
  const { calls, field } = open();
  fireEvent.changeText(field, 'ab');
  await pass(250);
  calls.length = 0;
  fireEvent(field, 'blur');
  await pass(250);
  expect(calls).toEqual([]);
  expect(field.props.value).toBe('ab');

  fireEvent.press(screen.getByLabelText('Clear search'));
  await pass(250);
  expect(calls).toEqual(['cancel']);
  expect(field.props.value).toBe('');

  fireEvent(field, 'blur');
  await pass(0);
  expect(calls).toEqual(['cancel', 'cancel']);
});

test('waits for each step of its owner, and goes no further when one fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const onSearch = jest.fn();
  const steps = { beforeSearch: () => Promise.reject(new Error('offline')), onSearch };
  render(<SearchBox {...steps} />);
  fireEvent(screen.getByPlaceholderText('Search'), 'submitEditing');
  await pass(0);
  expect(onSearch).not.toHaveBeenCalled();
});
