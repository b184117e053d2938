import { render, screen } from '@testing-library/react-native';

import { Relatedness } from './Relatedness';

test.each([
  [6.25, '6.25%'],
  ['12.5', '12.50%'],
  [undefined, '--'],
])('a score of %s reads %s', (total, text) => {
  render(<Relatedness result={{ total }} />);
  expect(screen.getByText(text)).toBeTruthy();
});
