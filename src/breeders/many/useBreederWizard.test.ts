import { act, renderHook } from '@testing-library/react-native';

import { BreederService } from '#/api/breeders/BreederService';
import { ImageUploadService } from '#/api/images/ImageUploadService';
import { AppAlert } from '#/core/alerts';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { useBreederWizard } from './useBreederWizard';
import { statusText } from './wizardPages';

const photo = { path: 'file:///a.jpg', data: 'a', mime: 'image/jpeg', width: 1, height: 1 };
const uploaded = { delete: false, name: 'a', oldImage: '', path: 'https://host/a.jpg', temp: false };

function open(
  options: Partial<Parameters<typeof useBreederWizard>[0]>,
  answer: object = { status: 200, ok: true },
) {
  const send = jest
    .spyOn(BreederService, 'addManyBreeders')
    .mockResolvedValue({ status: 0, ok: false, data: null, ...answer });
  const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const onSaved = jest.fn();
  const uploadPhoto = jest
    .spyOn(ImageUploadService, 'UploadImage')
    .mockResolvedValue({ secure_url: uploaded.path, public_id: 'a' });
  const all = { selectedFields: [{ id: 2 }, { id: 7 }], breedersCount: '2', onSaved, ...options };
  const view = renderHook(() => useBreederWizard(all));
  const wizard = () => view.result.current;
  const run = (step: () => unknown) => act(async () => void (await step()));
  const told = () => show.mock.calls.map(([, message]) => message);
  return { wizard, run, send, onSaved, uploadPhoto, told };
}

beforeEach(() => Object.assign(GlobalSettings, { DefaultBreed: 'Rex', DefaultPrefix: 'FBR' }));
afterEach(() => jest.restoreAllMocks());

test('pages keep what was entered, and go out together', async () => {
  const { wizard, run, send, onSaved, told } = open({});
  expect(wizard()).toMatchObject({ title: 'New Breeder 1 / 2', hasNext: true, isLast: false });
  expect(statusText(wizard().page)).toBe('Active');
  await run(() => wizard().change({ name: 'Bob' }));
  await run(() => wizard().pickPhoto(photo));
  await run(() => wizard().next());
  expect(wizard()).toMatchObject({
    hasNext: false,
    isLast: true,
    page: { name: '', breed: 'Rex', status: {} },
  });
  await run(() => wizard().change({ name: 'Bella' }));
  await run(() => wizard().previous());
  expect(wizard().page).toMatchObject({ name: 'Bob', image: { path: photo.path } });
  await run(() => wizard().next());
  await run(() => wizard().save());

  const [body] = send.mock.calls[0]!;
  expect(body.breeders).toMatchObject([
    { name: 'Bella', images: [] },
    { name: 'Bob', image: uploaded, images: [uploaded], status: { id: 1, name: 'Active' } },
  ]);
  expect(body.breeders[1]).not.toHaveProperty('base64Image');
  expect(Object.keys(body.fields)).toHaveLength(33);
  expect(body.fields).toMatchObject({ tattoo: true, photo: true, cage: false, status: true });
  expect(told()).toEqual(['New Breeders Add Successfully']);
  expect(onSaved).toHaveBeenCalledTimes(1);
});

test('an imported breeder keeps its own status', async () => {
  const rows = [
    { name: 'Old Max', status: 'Died', status_date: '01/02/2025', acquired: '03/04/2020', breed: '' },
    { name: 'Ruby' },
  ];
  const { wizard, run } = open({ breedersCount: 2, breederData: rows });
  expect(wizard().page).toMatchObject({ status: 'Died', aquired: { iso: '2020-03-04' }, breed: 'Rex' });
  expect(statusText(wizard().page)).toBe('Died - 01/02/2025');
  await run(() => wizard().next());
  expect(wizard().page).toMatchObject({ name: 'Ruby', status: '' });
});

test('an imported weight that is more than a number goes out as it stands in the file', async () => {
  Object.assign(GlobalSettings, { WeightUnit: 'lbs' });
  const weights = ['7 lbs 3 oz', '2 kg', '5.5'];
  const breederData = weights.map((weight) => ({ name: 'Ruby', weight }));
  const { wizard, run, send, told } = open({ breedersCount: 3, breederData });
  expect(wizard().weight).toBe('7 lbs 3 oz');
  await run(() => wizard().save());
  expect(told()).toEqual(['New Breeders Add Successfully']);
  const sent = [{ weight: '7 lbs 3 oz' }, { weight: '2 kg' }, { weight: { amount: 5.5, unit: 'Pounds' } }];
  expect(send.mock.calls[0]![0].breeders).toMatchObject(sent);
});

test('a photo that arrived is not uploaded again', async () => {
  const { wizard, run, send, told, uploadPhoto } = open({});
  await run(() => wizard().change({ name: 'Bob' }));
  await run(() => wizard().pickPhoto({ ...photo }));
  await run(() => wizard().next());
  await run(() => wizard().change({ name: 'Bella' }));
  await run(() => wizard().pickPhoto({ ...photo, data: 'lost' }));
  uploadPhoto.mockImplementationOnce(async () => ({ secure_url: uploaded.path }));
  uploadPhoto.mockRejectedValueOnce(new Error('Network request failed'));
  await run(() => wizard().save());
  expect(told()).toEqual(['Failed to save breeder']);
  expect(send).not.toHaveBeenCalled();
  await run(() => wizard().save());
  expect(uploadPhoto.mock.calls.map(([, { data }]) => data)).toEqual(['a', 'lost', 'lost']);
  expect(send).toHaveBeenCalledTimes(1);
});

test('a photo lands on the page for which it was picked, and changes nothing else', async () => {
  const { wizard, run } = open({});
  const picked = wizard().pickPhoto;
  await run(() => wizard().change({ name: 'Bob' }));
  await run(() => wizard().next());
  await run(() => picked(photo));
  expect(wizard().page.image.path).toBe('');
  await run(() => wizard().previous());
  expect(wizard().page).toMatchObject({ name: 'Bob', image: { path: photo.path } });
});

test('a save turns to the page that lacks a name', async () => {
  const { wizard, run, send } = open({});
  await run(() => wizard().next());
  await run(() => wizard().change({ name: 'Bella' }));
  await run(() => wizard().save());
  expect(send).not.toHaveBeenCalled();
  expect(wizard()).toMatchObject({ index: 0, nameError: 'The name field is required.' });
  await run(() => wizard().change({ name: 'Bob' }));
  expect(wizard().nameError).toBeUndefined();
});

test('a refusal keeps the pages', async () => {
  const refused = { status: 422, ok: false, data: { errors: { tattoo: ['The ID 7 is given twice.'] } } };
  const { wizard, run, onSaved, told } = open({ breedersCount: 'x' }, refused);
  expect(wizard()).toMatchObject({ hasNext: false, isLast: false });
  await run(() => wizard().change({ name: 'Bob' }));
  await run(() => wizard().save());
  expect(told()).toEqual(['The ID 7 is given twice.']);
  expect(onSaved).not.toHaveBeenCalled();
  expect(wizard()).toMatchObject({ isSaving: false, page: { name: 'Bob' } });
});
