import { render, screen } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import { KitCard } from './KitCard';

const litterOf = (id: number, ...names: [buck: string, doe: string]): Litter => ({
  id,
  given_id: String(id),
  parents: names.map((name, index) => ({ id: index, name, sex: index ? 'doe' : 'buck' }) as Breeder),
});

test('a kit keeps its parents when it moves to a foster litter', () => {
  const kit = {
    id: 1,
    given_id: '1',
    foster: 1 as const,
    litter: litterOf(24, 'Pippin', 'Clementine'),
    original_litter: litterOf(23, 'Harvey', 'Misty'),
  };
  render(<KitCard host="listing" kit={kit} onMenuPress={() => {}} onPress={() => {}} />);
  expect(screen.getByText('Buck: Harvey')).toBeTruthy();
  expect(screen.getByText('Doe: Misty')).toBeTruthy();
});

test('a marked kit says so', () => {
  const card = (isMarked: boolean) => (
    <KitCard
      host="listing"
      isMarked={isMarked}
      kit={{ id: 1, given_id: '1' }}
      onMenuPress={() => {}}
      onPress={() => {}}
    />
  );
  render(card(false));
  expect(screen.queryByLabelText('Marked')).toBeNull();
  screen.rerender(card(true));
  expect(screen.getByLabelText('Marked')).toBeTruthy();
});
