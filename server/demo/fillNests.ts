import { addDays } from '../records/days';
import { isActive } from '../records/fates';
import { activeFarm, type Account, type World } from '../records/World';
import type { Dice } from './dice';
import { bear } from './fillLitters';
import { scheduleLitter } from './fillSchedule';
import { mateOf } from './mateOf';

/** The does of the first lines have their litters by name and day. */
const firstLines = 60;

/** A rabbitry that has grown large has litters and their tasks with it: one for every sixth of its further does. */
export function fillNests(account: Account, world: World, roll: Dice) {
  const { barn } = activeFarm(account);
  const breeders = [...barn.breeders.values()].filter(isActive);
  const mothers = breeders.slice(firstLines).filter(({ sex }) => sex === 'doe');
  const bucks = breeders.filter(({ sex }) => sex === 'buck').slice(0, 100);
  mothers.forEach((mother, index) => {
    const father = index % 6 === 0 && mateOf(mother, bucks);
    if (!father) return;
    const litter = bear(barn, world, roll, father, mother, addDays(world.today(), -roll.between(1, 90)));
    scheduleLitter(litter, barn, account, world);
  });
}
