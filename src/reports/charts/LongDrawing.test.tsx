/*
 * Checks how LongDrawing cuts a width into pieces of 1000 and which of them it draws, by recording
 * the bounds given to the draw function.
 */
import { render } from '@testing-library/react-native';

import { LongDrawing } from './LongDrawing';
import { SeenPart } from './SeenPart';

test('a long drawing comes in pieces that a phone can hold', () => {
  const draw = jest.fn(() => null);
  render(
    <LongDrawing height={500} width={2100}>
      {draw}
    </LongDrawing>,
  );
  expect(draw.mock.calls).toEqual([
    [0, 1000],
    [1000, 2000],
    [2000, 2100],
  ]);
});

test('of a chart as long as the herd only what is near the part in sight is drawn', () => {
  const draw = jest.fn(() => null);
  render(
    <SeenPart value={{ from: 41_500, to: 43_100 }}>
      <LongDrawing height={500} width={90_000}>
        {draw}
      </LongDrawing>
    </SeenPart>,
  );
  // The piece that ends at 41,000 lies before the part in sight, and the one from 44,000 lies
  // after it.
  expect(draw.mock.calls).toEqual([
    [41_000, 42_000],
    [42_000, 43_000],
    [43_000, 44_000],
  ]);
});
