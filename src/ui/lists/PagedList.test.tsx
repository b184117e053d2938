/*
 * Renders `PagedList` with hand-made list states and checks which rows are drawn again, which
 * message is shown, and when a page is asked for. `does` supplies an idle, empty list, of which a
 * test overrides what it is about. `Row` logs its draws in `drawn`, which is emptied before each
 * test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppText } from '#/ui/core/AppText';
import { PagedList, type ShownList } from './PagedList';

type Doe = { id: number; name: string };

/**
 * Both renders of a test can pass the very same object for an unchanged record, while a copy with
 * another name stands for a changed one.
 */
const [daisy, hazel] = [
  { id: 1, name: 'Daisy' },
  { id: 2, name: 'Hazel' },
];
let drawn: string[];
beforeEach(() => {
  drawn = [];
});

function Row({ doe, onPress }: { doe: Doe; onPress: () => void }) {
  drawn.push(doe.name);
  return <AppText onPress={onPress}>{doe.name}</AppText>;
}

function does(list: Partial<ShownList<Doe>>, onPress: (name: string) => void = () => {}) {
  return (
    <PagedList
      empty="No does found!"
      list={{ rows: [], isLoading: false, ...list }}
      renderRow={(doe) => <Row doe={doe} onPress={() => onPress(doe.name)} />}
    />
  );
}

test('a row is drawn again only when its record changes, and still calls the newest callback', () => {
  const [before, after] = [jest.fn(), jest.fn()];
  render(does({ rows: [daisy, hazel] }, before));
  screen.rerender(does({ rows: [daisy, { ...hazel, name: 'Hazel II' }] }, after));
  // Three draws rather than four: Daisy's row is skipped although its `onPress` is new.
  expect(drawn).toEqual(['Daisy', 'Hazel', 'Hazel II']);
  // The row still on screen comes from the first render, yet its press has to reach the callback
  // of the second.
  fireEvent.press(screen.getByText('Daisy'));
  expect(before).not.toHaveBeenCalled();
  expect(after).toHaveBeenCalledWith('Daisy');
});

// The last column is the one text expected, or `null` for none. The refusal comes with a row, so
// its message must show even then.
test.each<[string, Partial<ShownList<Doe>>, string | null]>([
  ['while the first page loads', { isLoading: true }, null],
  ['without records', {}, 'No does found!'],
  ['after a refusal', { isRefused: true, rows: [daisy] }, "You don't have permission to see this list"],
  ['after a failure', { hasFailed: true }, "The list couldn't be loaded"],
])('%s it never pretends that there is nothing else', (_, list, text) => {
  render(does(list));
  const texts = [
    'No does found!',
    "You don't have permission to see this list",
    "The list couldn't be loaded",
  ];
  // Looking for all three texts also proves that the other two are absent.
  expect(texts.filter((one) => screen.queryByText(one))).toEqual(text ? [text] : []);
});

// `way` is the callback that the button must reach: `refresh` while there are no rows, `more` once
// there are some.
test.each([
  ['first', [], 'refresh'],
  ['next', [daisy], 'more'],
] as const)('a failed %s page can be asked for again', (_, rows, way) => {
  const asked = { refresh: jest.fn(), more: jest.fn() };
  render(does({ rows, hasFailed: true, hasMore: true, refresh: asked.refresh, more: asked.more }));
  // Forgets calls made during the render, so that only the press is counted.
  asked.more.mockClear();
  fireEvent.press(screen.getByText('Try again'));
  expect(asked[way]).toHaveBeenCalledTimes(1);
});

test('a page without anything to show is followed by the next one', () => {
  const more = jest.fn();
  render(does({ rows: [], hasMore: true, more }));
  // The list asks by itself, without a scroll or a press, and just once for this render.
  expect(more).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('No does found!')).toBeNull();
});
