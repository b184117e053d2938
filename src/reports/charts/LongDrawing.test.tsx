import { render } from '@testing-library/react-native';

import { LongDrawing } from './LongDrawing';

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
