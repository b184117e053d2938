import { act, renderHook } from '@testing-library/react-native';

import { useStatusChoice } from './useStatusChoice';

test.each([
  { status: { id: 1 }, pick: 2, day: undefined, saved: [{ id: 2, name: 'Archived' }, expect.any(String)] },
  { status: { id: 3 }, date: '01/02/2026', pick: 3, day: undefined, saved: undefined },
  {
    status: { id: 3 },
    date: '01/02/2026',
    pick: 5,
    day: '03/04/2026',
    saved: [{ id: 5, name: 'Sold' }, '03/04/2026'],
  },
  { status: {}, pick: undefined, day: '03/04/2026', saved: undefined },
])('from $status.id to $pick with the day $day', ({ status, date, pick, day, saved }) => {
  const changeStatus = jest.fn();
  const { result } = renderHook(() => useStatusChoice({ status, date, changeStatus }));
  act(() => {
    if (pick) result.current.select({ id: pick });
    if (day) result.current.setDate(day);
  });
  expect(result.current.canSave).toBe(saved !== undefined);
  if (!saved) return;
  result.current.save();
  expect(changeStatus).toHaveBeenCalledWith(...saved);
});
