import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

walk(
  'A cage card held before the camera opens its rabbit',
  async ({ visitor, rabbitry, kept, answered }) => {
    await visitor.press('Breeder');
    await visitor.press('Acorn');
    await visitor.sees('KITS TO DATE');
    await answered(/GET admin.breeders.\d+$/);
    const id = rabbitry.requests
      .map(({ path }) => /^admin\/breeders\/(\d+)$/.exec(path)?.[1])
      .findLast(Boolean);
    await visitor.press('Back');

    await visitor.press('More');
    await visitor.holdBeforeCamera(`https://quillmere.example/admin/profile/${id}`);
    await visitor.press('QR Scanner');
    await visitor.sees('KITS TO DATE');
    await visitor.press('Breeder menu');
    await visitor.press('Edit');
    await visitor.press('Cancel');
    // Not in the tab of the breeders.
    await visitor.sees('KITS TO DATE');
    await visitor.press('Back');

    // To the server one that was deleted is the same as one on another farm.
    kept.barn.breeders.delete(Number(id));
    await visitor.holdBeforeCamera(`https://quillmere.example/admin/profile/${id}`);
    await visitor.press('QR Scanner');
    await visitor.reads(/This breeder isn't on this farm/);

    // A code that is no cage card's is opened beside the app, once, however long it is held there.
    await visitor.holdBeforeCamera('https://quillmere.example/help');
    await visitor.press('QR Scanner');
    await visitor.pause(2500);
    assert.deepEqual(visitor.openedAddresses(), ['https://quillmere.example/help']);
  },
  { isSignedIn: true, expectedErrors: /404/ },
);
