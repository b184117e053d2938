import { savesUnderWay } from './savesUnderWay';

/** Until this is through, nobody leaves the farm or the account. */
export async function noteSave<Saved>(save: Promise<Saved>): Promise<Saved> {
  savesUnderWay.add(save);
  try {
    return await save;
  } finally {
    savesUnderWay.delete(save);
  }
}
