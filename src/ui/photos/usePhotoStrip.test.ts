import { act, renderHook } from '@testing-library/react-native';

import { blankImage, type ImageRef } from '#/api/images/ImageRef';
import { ImageUploadService } from '#/api/images/ImageUploadService';
import { OpenImagePicker } from '#/core/helpers/OpenImagePicker';
import type { PickedImage } from '#/platform/photoLibrary';
import { usePhotoStrip } from './usePhotoStrip';

jest.mock('#/core/helpers/OpenImagePicker', () => ({ OpenImagePicker: jest.fn() }));

const stored = (name: string): ImageRef => ({ ...blankImage, name, path: `https://host/${name}` });
const photo = (name: string): PickedImage => ({
  ...{ path: `file:///${name}`, data: name, mime: 'image/jpeg' },
  ...{ width: 300, height: 400 },
});

const upload = jest.spyOn(ImageUploadService, 'UploadImage');
const pick = (name: string | null) =>
  jest.mocked(OpenImagePicker).mockResolvedValueOnce(name === null ? null : photo(name));

beforeEach(() => {
  upload.mockReset().mockImplementation(async (_address, { data }) => ({
    secure_url: `https://host/${data}`,
    public_id: data,
  }));
});

function strip(names: string[]) {
  const view = renderHook(
    (props: { stored: ImageRef[] }) => usePhotoStrip({ folder: 'kits', stored: props.stored }),
    { initialProps: { stored: names.map(stored) } },
  );
  const photos = () => view.result.current;
  return {
    view,
    photos,
    add: (name: string | null) => (pick(name), act(async () => photos().add())),
    replace: (index: number, name: string) => (pick(name), act(async () => photos().replace(index))),
    remove: (index: number) => act(async () => photos().remove(index)),
    async saved() {
      let images: ImageRef[] = [];
      await act(async () => void (images = (await photos().upload()).to));
      return images.map(({ name }) => name);
    },
  };
}

const sent = () => upload.mock.calls.map(([, { data }]) => data).sort();

type Strip = ReturnType<typeof strip>;

test.each<[string, string[], (to: Strip) => Promise<void>, string[], string[]]>([
  [
    'a replacement stands where the old picture stood',
    ['a', 'b', 'c'],
    async (to) => void (await to.replace(1, 'new')),
    ['a', 'new', 'c'],
    ['new'],
  ],
  [
    'a replacement leaves the added photos alone',
    ['a', 'b'],
    async (to) => {
      await to.add('x');
      await to.add('y');
      await to.replace(0, 'new');
      await to.replace(1, 'newer');
    },
    ['new', 'newer', 'x', 'y'],
    ['new', 'newer', 'x', 'y'],
  ],
  [
    'a removed picture takes no photo along',
    ['a', 'b'],
    async (to) => {
      await to.add('x');
      await to.add('y');
      await to.remove(0);
      await to.remove(1);
    },
    ['b', 'y'],
    ['y'],
  ],
  [
    'a sixth photo finds no room, and a closed library changes nothing',
    ['a', 'b', 'c', 'd'],
    async (to) => {
      await to.add(null);
      await to.add('x');
      await to.add('y');
    },
    ['a', 'b', 'c', 'd', 'x'],
    ['x'],
  ],
])('%s', async (_name, names, change, images, uploads) => {
  const to = strip(names);
  await change(to);
  expect(await to.saved()).toEqual(images);
  expect(sent()).toEqual(uploads);
});

test('a failed photo fails the save, and the next one sends only that photo', async () => {
  const to = strip(['a']);
  await to.add('x');
  await to.add('y');
  upload
    .mockImplementationOnce(async () => ({}))
    .mockResolvedValueOnce({ secure_url: 'https://host/y', public_id: 'y' });
  await expect(to.saved()).rejects.toThrow('not uploaded');
  expect(to.photos()).toMatchObject({ isUploading: false, addresses: { length: 3 } });
  upload.mockClear();
  expect(await to.saved()).toEqual(['a', 'x', 'y']);
  expect(await to.saved()).toEqual(['a', 'x', 'y']);
  expect(sent()).toEqual(['x']);
});

test('pictures that come late from the server are shown, but never over the changes of the user', async () => {
  const to = strip([]);
  to.view.rerender({ stored: [stored('a'), stored('b')] });
  await to.remove(0);
  to.view.rerender({ stored: [stored('a')] });
  expect(await to.saved()).toEqual(['b']);
});

test('a photo that is still being read when the record is saved is saved with it', async () => {
  const to = strip(['a']);
  let read = (_photo: PickedImage) => {};
  jest.mocked(OpenImagePicker).mockReturnValueOnce(new Promise((resolve) => (read = resolve)));
  await act(async () => to.photos().add());
  const saved = to.saved();
  read(photo('late'));
  expect(await saved).toEqual(['a', 'late']);
});
