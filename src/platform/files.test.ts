import { Directory, File, Paths } from 'expo-file-system';

import { forgetFiles, saveFile, storeFile } from './files';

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

test('a download gets a free name beside the files that the app can see, and those that it can not', async () => {
  const folder = new Directory('file:///storage/emulated/0/Download');
  folder.create({ intermediates: true });
  // Android hides the files of other apps, and leaves them as they are.
  jest.spyOn(Directory.prototype, 'createFile').mockImplementation((name) => {
    const file = new File(folder, name);
    if (name !== 'Acorn (1).pdf') file.create();
    return file;
  });
  const file = new File(Paths.cache, 'Acorn.pdf');
  file.write('%PDF');
  for (let count = 0; count < 3; count++)
    await saveFile({ uri: file.uri, name: file.name, mime: 'application/pdf' });
  expect(folder.list().map(({ name }) => name)).toEqual(['Acorn.pdf', 'Acorn (2).pdf', 'Acorn (3).pdf']);
  expect(await new File(folder, 'Acorn (3).pdf').text()).toBe('%PDF');
});
