import { blankImage } from '#/api/images/ImageRef';

import { picturesInStripOrder, toImageRef } from './imageRefs';

const stored = (path: string, localPath?: string) => ({ ...blankImage, path, localPath });

test('pictures follow the strip, whether they were stored or just uploaded', () => {
  const first = stored('https://host/1.jpg');
  // The server also returns the path that the photo once had on a device.
  const second = stored('https://host/2.jpg', 'file:///old.jpg');
  const added = toImageRef({ secure_url: 'https://host/3.jpg', public_id: 'three' }, 'file:///new.jpg');
  const strip = ['file:///new.jpg', 'https://host/2.jpg', 'https://host/removed.jpg', 'https://host/1.jpg'];
  expect(picturesInStripOrder(strip, [first, second, added])).toEqual([added, second, first]);
});
