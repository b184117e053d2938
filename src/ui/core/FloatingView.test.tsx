import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { AppWindow } from './AppWindow';
import { FloatingView } from './FloatingView';
import { MasterView } from './MasterView';
import { useScrollDirection } from './useScrollDirection';

function List() {
  return <ScrollView testID="list" {...useScrollDirection()} />;
}

const list = () => screen.getByTestId('list', { includeHiddenElements: true });
const scroll = (y: number) => fireEvent.scroll(list(), { nativeEvent: { contentOffset: { y } } });
/** Of the list 600 points are in view. */
function measure(content: number) {
  fireEvent(list(), 'layout', { nativeEvent: { layout: { height: 600 } } });
  fireEvent(list(), 'contentSizeChange', 400, content);
}

test('steps aside while the user reads on, and is back with the first way back, at the end and with another list', () => {
  const onPress = jest.fn();
  const page = (name: string) => (
    <MasterView>
      <List key={name} />
      <FloatingView>
        <Text onPress={() => onPress('Add')}>Add</Text>
      </FloatingView>
      <FloatingView givesWay>
        <Text onPress={() => onPress('Help')}>Help</Text>
      </FloatingView>
    </MasterView>
  );
  render(page('litters'));
  function there() {
    onPress.mockClear();
    fireEvent.press(screen.getByText('Add'));
    fireEvent.press(screen.getByText('Help'));
    return onPress.mock.calls.join(' ');
  }

  measure(600);
  expect(there()).toBe('Add Help');
  measure(1000);
  const seen = [3, 60, 200, 196, 180, 300, 395, 430, 410, 380, 0, -30, -2].map((y) => {
    scroll(y);
    return [y, there()];
  });
  expect(seen).toEqual([
    [3, 'Add'],
    [60, ''],
    [200, ''],
    [196, ''],
    [180, 'Add'],
    [300, ''],
    // At the end nothing lies under them, also while the list bounces back.
    [395, 'Add Help'],
    [430, 'Add Help'],
    [410, 'Add Help'],
    [380, 'Add'],
    [0, 'Add'],
    [-30, 'Add'],
    [-2, 'Add'],
  ]);

  scroll(400);
  // The next page comes.
  measure(2000);
  expect(there()).toBe('Add');
  scroll(700);
  expect(there()).toBe('');
  // A filter leaves a few rows.
  measure(500);
  expect(there()).toBe('Add Help');

  measure(2000);
  scroll(300);
  expect(there()).toBe('');
  screen.rerender(page('kits'));
  expect(there()).toBe('Add');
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
  measure(1000);
  scroll(300);
  fireEvent.press(screen.getByText('Add'));
  expect(onPress).toHaveBeenCalled();
});
