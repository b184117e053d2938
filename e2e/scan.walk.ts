import { strict as assert } from 'node:assert';
import fs from 'node:fs';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

import type { Visitor } from './harness/Visitor';
import { walk } from './harness/walk';

const wasmBinary = fs.readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
prepareZXingModule({ overrides: { wasmBinary: wasmBinary.buffer as ArrayBuffer } });

/** Whatever asks for the camera sees a QR code with this text. */
async function holdBeforeCamera({ page }: Visitor, text: string) {
  const { symbol } = await writeBarcode(text, { format: 'QRCode' });
  await page.context().grantPermissions(['camera']);
  await page.evaluate(`{
    const dots = ${JSON.stringify([...symbol.data])};
    const canvas = document.createElement('canvas');
    const picture = canvas.getContext('2d');
    canvas.width = canvas.height = 400;
    const draw = () => {
      picture.fillStyle = 'white';
      picture.fillRect(0, 0, 400, 400);
      picture.fillStyle = 'black';
      dots.forEach((shade, i) => {
        if (!shade) picture.fillRect(40 + 10 * (i % ${symbol.width}), 40 + 10 * Math.floor(i / ${symbol.width}), 10, 10);
      });
    };
    setInterval(draw, 100);
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(10);
    navigator.mediaDevices.enumerateDevices = async () => [{ kind: 'videoinput', deviceId: 'back', label: 'back' }];
  }`);
}

walk(
  'A cage card held before the camera opens its rabbit',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Breeder');
    await visitor.press('Acorn');
    await visitor.sees('KITS TO DATE');
    const id = rabbitry.requests
      .map(({ path }) => /^admin\/breeders\/(\d+)$/.exec(path)?.[1])
      .findLast(Boolean);
    await visitor.press('Back');

    await visitor.press('More');
    await holdBeforeCamera(visitor, `https://quillmere.example/admin/profile/${id}`);
    await visitor.press('QR Scanner');
    await visitor.sees('KITS TO DATE');
    await visitor.press('Breeder menu');
    await visitor.press('Edit');
    await visitor.press('Cancel');
    // Not in the tab of the breeders.
    await visitor.sees('KITS TO DATE');
    await visitor.press('Back');

    // A code that is no cage card's is opened beside the app, once, however long it is held there.
    const opened: string[] = [];
    visitor.page.context().on('page', (page) => opened.push(page.url()));
    await holdBeforeCamera(visitor, 'https://quillmere.example/help');
    const firstPage = visitor.page.context().waitForEvent('page');
    await visitor.press('QR Scanner');
    await firstPage;
    await visitor.page.waitForTimeout(1500);
    assert.equal(opened.length, 1);
  },
  { isSignedIn: true },
);
