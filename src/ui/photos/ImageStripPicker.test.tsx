import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { defaultPicture } from '#/api/images/defaultPicture';
import { OpenImagePicker } from '#/core/helpers/OpenImagePicker';
import { ImageStripPicker } from './ImageStripPicker';

jest.mock('#/core/helpers/OpenImagePicker', () => ({ OpenImagePicker: jest.fn() }));

const changed = jest.fn();

function Form({ pictures, disable }: { pictures: string[]; disable?: boolean }) {
  const [imageUrls, setImageUrls] = useState(pictures);
  return (
    <ImageStripPicker
      disable={disable}
      imageUrls={imageUrls}
      selectedImage={pictures}
      onImageChange={(...change) => {
        setImageUrls(change[0]);
        changed(...change);
      }}
    />
  );
}

const press = (label: string) => act(async () => void fireEvent.press(screen.getByLabelText(label)));

test('the place to add a photo goes with the fifth and comes back when one is removed', async () => {
  render(<Form pictures={['a', 'b', 'c', 'd', defaultPicture]} />);
  const photo = { path: 'new', data: '', mime: 'image/jpeg', width: 1, height: 1 };
  jest.mocked(OpenImagePicker).mockResolvedValueOnce(photo);
  await press('Add photo');
  expect(changed).toHaveBeenLastCalledWith(['a', 'b', 'c', 'd', 'new'], [photo]);
  expect(screen.queryByLabelText('Add photo')).toBeNull();

  await press('Remove photo 2');
  const [urls, photos, selection] = changed.mock.lastCall!;
  expect(urls).toEqual(['a', 'c', 'd', 'new', defaultPicture]);
  expect(photos).toEqual([photo]);
  expect(selection).toEqual(['a', 'c', 'd', defaultPicture]);
});

test('nothing can be changed while the owner saves', async () => {
  changed.mockClear();
  jest.mocked(OpenImagePicker).mockClear();
  render(<Form disable pictures={['a', defaultPicture]} />);
  for (const label of ['Add photo', 'Replace photo 1', 'Remove photo 1']) await press(label);
  expect(changed).not.toHaveBeenCalled();
  expect(OpenImagePicker).not.toHaveBeenCalled();
});
