import { act, render, screen } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { RowList } from './RowList';

// Nothing has a size without the drawing side.
const mockSizes = { row: 60 };
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual<object>('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 600 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 600 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: mockSizes.row }),
}));

const kits = (count: number) => Array.from({ length: count }, (_, index) => `Kit ${index + 1}`);
const list = (rows: string[]) => (
  <RowList data={rows} keyExtractor={(row) => row} renderItem={({ item }) => <AppText>{item}</AppText>} />
);

/** The view that holds a row's place, as the system knows it. */
function placeOf(row: string) {
  let view = screen.getByText(row).parent;
  while (view && !view.props.onLayout) view = view.parent;
  return view?.props as { onLayout: (event: LayoutChangeEvent) => void; style: { top: number } };
}
const sized = (height: number) =>
  ({ nativeEvent: { layout: { x: 0, y: 0, width: 390, height } } }) as LayoutChangeEvent;

test('a row that has grown moves the next, and one that has left meanwhile is not heard', () => {
  render(list(kits(3)));
  const { onLayout } = placeOf('Kit 3');
  mockSizes.row = 90;
  act(() => onLayout(sized(90)));
  expect(placeOf('Kit 2').style.top).toBe(90);

  screen.rerender(list(kits(2)));
  act(() => onLayout(sized(120)));
  expect(screen.getByText('Kit 2')).toBeTruthy();
});
