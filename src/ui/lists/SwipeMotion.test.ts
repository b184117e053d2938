import { closeSwipedRow, SwipeMotion, type SwipeRoom } from './SwipeMotion';

function row() {
  const motion = new SwipeMotion(() => {});
  let place = 0;
  motion.offset.addListener(({ value }) => {
    place = value;
  });
  function swipe(distance: number, room: SwipeRoom, velocity = 0) {
    motion.start();
    motion.drag(distance, room);
    const dragged = place;
    motion.release(distance, velocity, room);
    return [dragged, place];
  }
  return { swipe, place: () => place };
}

const both: SwipeRoom = [-100, 55];

test.each<[string, number, number, SwipeRoom, number[]]>([
  ['opens when pulled far enough', -60, 0, both, [-60, -100]],
  ['goes back when not', -40, 0, both, [-40, 0]],
  ['opens when flung', 15, 300, both, [15, 55]],
  ['gives only a little beyond its actions', 200, 0, both, [60, 55]],
  ['stays where it has no actions', 80, 900, [-100, 0], [0, 0]],
])('%s', (_, distance, velocity, room, places) => {
  expect(row().swipe(distance, room, velocity)).toEqual(places);
});

test('one row is open at a time', () => {
  const [first, second] = [row(), row()];
  first.swipe(-90, both);
  second.swipe(40, both);
  expect([first.place(), second.place()]).toEqual([0, 55]);
  closeSwipedRow();
  expect(second.place()).toBe(0);
});
