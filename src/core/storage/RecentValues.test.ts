import { RecentValues } from './RecentValues';

test('the values longest unused make room, but never the newest', () => {
  const recent = new RecentValues(3000);
  const keep = (key: string, length: number) => {
    const value = Promise.resolve(key);
    recent.set(key, value);
    recent.measure(key, value, length);
  };
  keep('bucks', 1000);
  keep('does', 1000);
  recent.get('bucks');
  keep('kits', 1000);
  const held = () => ['bucks', 'does', 'kits', 'breeders'].filter((key) => recent.get(key));
  expect(held()).toEqual(['bucks', 'kits']);
  keep('breeders', 9000);
  expect(held()).toEqual(['breeders']);
});
