import AsyncStorage from '@react-native-async-storage/async-storage';

import { deviceStorage } from './deviceStorage';
import { jsonEntry, keyedJsonEntry, textEntry } from './entries';
import { rememberText } from './sourceTexts';
import { storedValues } from './storedValues';

const kits = keyedJsonEntry<{ id: number }[]>('kits_');
const counter = jsonEntry<number>('review');

beforeEach(() => deviceStorage.clear());

test('what is written after clearing survives, though nobody waits', async () => {
  void kits.write([{ id: 1 }], 412);
  void deviceStorage.set('Settings', 'old');
  void deviceStorage.clear();
  void kits.write([{ id: 2 }], 413);
  void deviceStorage.set('AccessToken', 'session=1');
  expect(await Promise.all([kits.read(412), kits.read(413)])).toEqual([null, [{ id: 2 }]]);
  expect(await deviceStorage.get('Settings')).toBeNull();
  expect(await deviceStorage.get('kits_413')).toBe('[{"id":2}]');
  expect(await AsyncStorage.getItem('AccessToken')).toBe('session=1');
});

test('a value is at hand at once, and reaches the device a little later', async () => {
  jest.useFakeTimers();
  await kits.write([{ id: 1 }], 412);
  await kits.write([{ id: 1 }, { id: 2 }], 412);
  expect(await kits.read(412)).toHaveLength(2);
  expect(await AsyncStorage.getItem('kits_412')).toBeNull();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await AsyncStorage.getItem('kits_412')).toBe('[{"id":1},{"id":2}]');
  jest.useRealTimers();
});

test('missing values leave the stored one, empty ones replace it', async () => {
  await counter.write(0);
  await counter.write(null);
  await counter.write(undefined);
  expect(await counter.read()).toBe(0);
  await kits.write([{ id: 1 }], 7);
  await kits.write([], 7);
  expect(await kits.read(7)).toEqual([]);
});

test('changes that overlap are all counted, whatever becomes of one of them', async () => {
  const add = () => counter.update((count) => (count ?? 0) + 1);
  const broken = counter.update(() => {
    throw new Error('broken');
  });
  await Promise.all([add(), add(), expect(broken).rejects.toThrow('broken'), add()]);
  expect(await AsyncStorage.getItem('review')).toBe('3');
});

test('a text that no longer parses counts as absent, and can be written again', async () => {
  await AsyncStorage.setItem('review', '{"half');
  expect(await counter.read()).toBeNull();
  await counter.update((count) => (count ?? 0) + 1);
  expect(await counter.read()).toBe(1);
});

test('texts stand unquoted, and see what was written by other ways', async () => {
  const sorting = textEntry('breeder_sorting');
  await sorting.write('Cage');
  expect(await AsyncStorage.getItem('breeder_sorting')).toBe('Cage');
  void jsonEntry<string>('MSG_TYPE').write('news');
  expect(await deviceStorage.get('MSG_TYPE')).toBe('"news"');
  void deviceStorage.set('MSG_TYPE', '"tips"');
  expect(await jsonEntry<string>('MSG_TYPE').read()).toBe('tips');
});

test('picked entries go, however long or new they are, and the others stay', async () => {
  await kits.update(1, () => [{ id: 1 }]);
  await deviceStorage.set('kits_long', 'x'.repeat(1_200_000));
  void kits.write([{ id: 2 }], 2);
  void counter.write(3);
  await deviceStorage.removeWhere((key) => key.startsWith('kits_'));
  expect(await AsyncStorage.getAllKeys()).toEqual(['review']);
  expect([await kits.read(1), await kits.read(2), await counter.read()]).toEqual([null, null, 3]);
});

test('merging changes the given members only', async () => {
  const task = jsonEntry<object>('task_31');
  await deviceStorage.merge('task_31', { litter: { id: 7 } });
  expect(await task.read()).toEqual({ litter: { id: 7 } });
  await task.write({ name: 'Weigh', litter: { id: 7, cage: 'A1' }, kits: [1, 2] });
  await deviceStorage.merge('task_31', { litter: { id: 8 }, kits: [3] });
  expect(await task.read()).toEqual({ name: 'Weigh', litter: { id: 8, cage: 'A1' }, kits: [3] });
});

test('a failing device spoils neither what comes after nor the value at hand', async () => {
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('busy'));
  await expect(counter.read()).rejects.toThrow('busy');
  expect(await counter.read()).toBeNull();
  jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error('full'));
  await expect(counter.update(() => 5)).rejects.toThrow('full');
  expect(await counter.read()).toBe(5);
});

test('a long list is written only when the device has another one, and as the server sent it', async () => {
  const text = `[ ${JSON.stringify({ id: 1, notes: 'x'.repeat(60_000) })} ]`;
  const write = async (sent: string) => {
    const list = JSON.parse(sent);
    rememberText(list, sent);
    await kits.write(list, 9);
    storedValues.flushAll();
    await deviceStorage.get('any');
  };
  const writes = jest.mocked(AsyncStorage.multiSet).mockClear();
  await write(text);
  await write(text);
  expect(writes).toHaveBeenCalledTimes(1);
  expect(await AsyncStorage.getItem('kits_9')).toBe(text);
  await write(text.replace('x', 'y'));
  expect(writes).toHaveBeenCalledTimes(2);
});
