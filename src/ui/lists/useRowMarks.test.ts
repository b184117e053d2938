import { act, renderHook } from '@testing-library/react-native';

import { useRowMarks } from './useRowMarks';

test('marks come in the order of the list, and go with their rows', () => {
  const rows = [{ id: 1 }, { id: 2 }, { id: 3 }];
  const { result, rerender } = renderHook((shown: { id: number }[]) => useRowMarks(shown), {
    initialProps: rows,
  });
  const toggle = (id: number) => act(() => result.current.toggle({ id }));
  const marked = () => result.current.marked.map(({ id }) => id);
  toggle(3);
  toggle(2);
  toggle(1);
  toggle(2);
  expect(marked()).toEqual([1, 3]);
  rerender([{ id: 2 }, { id: 3 }]);
  expect(marked()).toEqual([3]);
  rerender([]);
  rerender(rows);
  expect(result.current).toMatchObject({ marked: [], isMarking: false });
});

test('a list that comes anew comes without marks', () => {
  const rows = [{ id: 1 }, { id: 2 }];
  const { result, rerender } = renderHook((edition: number) => useRowMarks(rows, edition), {
    initialProps: 1,
  });
  act(() => result.current.toggle({ id: 2 }));
  rerender(1);
  expect(result.current.marked).toEqual([{ id: 2 }]);
  rerender(2);
  expect(result.current.isMarking).toBe(false);
});
