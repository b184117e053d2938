import type { Kit } from '#/api/kits/Kit';
import { newKit } from './newKit';

test.each([
  [['3', '12b', 'K7', null], '13'],
  [['K7'], '1'],
  [[], ''],
])('beside %j a new kit is %j', (ids, next) => {
  const kits = ids.map((given_id, id): Kit => ({ id, given_id }));
  expect(newKit({ id: 1, given_id: '5', prefix: 'HO' }, kits)).toMatchObject({
    given_id: next,
    prefix: 'HO',
  });
});
