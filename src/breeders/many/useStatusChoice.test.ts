import { act, renderHook } from '@testing-library/react-native';

import { thisDay } from '#/core/dates/Day';
import { useStatusChoice } from './useStatusChoice';

test.each([
  { status: { id: 1 }, pick: 2, day: undefined, saved: [{ id: 2, name: 'Archived' }, thisDay()] },
  { status: { id: 3 }, date: { iso: '2026-01-02' }, pick: 3, day: undefined, saved: undefined },
  {
    status: { id: 3 },
    date: { iso: '2026-01-02' },
    pick: 5,
    day: { iso: '2026-03-04' },
    saved: [{ id: 5, name: 'Sold' }, { iso: '2026-03-04' }],
  },
  { status: {}, pick: undefined, day: { iso: '2026-03-04' }, saved: undefined },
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
