import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { AppWindow } from './AppWindow';
import { FloatingView } from './FloatingView';
import { MasterView } from './MasterView';
import { useScrollWay } from './useScrollWay';

function List() {
  return <ScrollView testID="list" onScroll={useScrollWay()} />;
}

// The list is 1000 points long, and 600 of them are in view.
const scroll = (y: number) =>
  fireEvent.scroll(screen.getByTestId('list', { includeHiddenElements: true }), {
    nativeEvent: {
      contentOffset: { y },
      contentSize: { height: 1000 },
      layoutMeasurement: { height: 600 },
    },
  });

test('steps aside while the user reads on, and returns with the first way back and with another list', () => {
  const onPress = jest.fn();
  const page = (list: string) => (
    <MasterView>
      <List key={list} />
      <FloatingView>
        <Text onPress={onPress}>Add</Text>
      </FloatingView>
    </MasterView>
  );
  render(page('litters'));
  function isThere() {
    onPress.mockClear();
    fireEvent.press(screen.getByText('Add'));
    return onPress.mock.calls.length === 1;
  }
  const seen = [3, 60, 200, 196, 180, 300, 430, 410, 380, 390, 0, -30, -2].map((y) => {
    scroll(y);
    return [y, isThere()];
  });
  expect(seen).toEqual([
    [3, true],
    [60, false],
    [200, false],
    [196, false],
    [180, true],
    [300, false],
    // It bounces back from its end.
    [430, false],
    [410, false],
    [380, true],
    [390, false],
    [0, true],
    [-30, true],
    [-2, true],
  ]);

  scroll(300);
  expect(isThere()).toBe(false);
  screen.rerender(page('kits'));
  expect(isThere()).toBe(true);
});

test('stays in a window whatever scrolls behind it', async () => {
  const onPress = jest.fn();
  render(
    <MasterView>
      <List />
      <AppWindow visible>
        <FloatingView>
          <Text onPress={onPress}>Add</Text>
        </FloatingView>
      </AppWindow>
    </MasterView>,
  );
  await screen.findByText('Add');
  scroll(300);
  fireEvent.press(screen.getByText('Add'));
  expect(onPress).toHaveBeenCalled();
});
