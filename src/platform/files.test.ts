import { Directory, File, Paths } from 'expo-file-system';

import { forgetFiles, storeFile } from './files';

test('a sign-out leaves neither made nor chosen files, and what the system keeps stays', async () => {
  await storeFile(new Uint8Array([1]), 'Pedigree.pdf', 'application/pdf');
  const kept = ['ImagePicker', 'DocumentPicker', 'ImageManipulator', 'org.chromium.webview'].map((name) => {
    const folder = new Directory(Paths.cache, name);
    folder.create();
    const file = new File(folder, 'a.jpg');
    file.create();
    return file;
  });
  await forgetFiles();
  expect(kept.map(({ exists }) => exists)).toEqual([false, false, false, true]);
  expect(Paths.cache.list()).toHaveLength(1);
});
