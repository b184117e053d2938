import { strict as assert } from 'node:assert';

import type { Rabbitry } from '../../server/handler';

/** What the server keeps of the demo rabbitry. A record is found by what a breeder calls it, the newest of that name. */
export function keptRecords(rabbitry: Rabbitry) {
  const barn = rabbitry.world().accounts[0]?.farms[0]?.barn ?? assert.fail();
  const last = <Row>(rows: ReadonlyMap<number, Row>, isMeant: (row: Row) => boolean) =>
    [...rows.values()].findLast(isMeant) ?? assert.fail();
  return {
    barn,
    breeder: (name: string) => last(barn.breeders, (row) => row.name === name),
    litter: (id: string) => last(barn.litters, (row) => row.given_id === id),
    kit: (id: string) => last(barn.kits, (row) => row.given_id === id),
    task: (name: string) => last(barn.tasks, (row) => row.name === name),
    entry: (name: string) => last(barn.ledger, (row) => row.name === name),
    ailment: (name: string) => last(barn.ailments, (row) => row.name === name),
  };
}
