/*
 * Draws a text as a QR code on a canvas inside the page and makes the page's camera calls return
 * that canvas as a video stream.
 */
import fs from 'node:fs';
import type { Page } from 'playwright-core';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

const wasmBinary = fs.readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
// Gives the writer its WebAssembly bytes from disk, before the first code is written.
prepareZXingModule({ overrides: { wasmBinary: wasmBinary.buffer as ArrayBuffer } });

/** Puts a canvas with the QR code of this text in the place of the page's camera. */
export async function holdBeforeBrowser(page: Page, text: string) {
  const { symbol } = await writeBarcode(text, { format: 'QRCode' });
  await page.context().grantPermissions(['camera']);
  // With a width of 21, dot 22 lands in column 1, row 1, at 50, 50. Drawing repeats since a
  // captured canvas yields frames only when painted. A page load undoes the replacement.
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
