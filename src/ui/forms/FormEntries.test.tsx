import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { useSave } from '#/core/hooks/useSave';
import { showAlert } from '#/platform/alert';
import { AppText } from '#/ui/core/AppText';
import { TouchArea } from '#/ui/core/TouchArea';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { SearchBox } from '#/ui/fields/SearchBox';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { FormFrame } from './FormFrame';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));

const close = jest.fn();
const request = jest.fn(async () => ({ status: 200, ok: true, data: null }));
const isAsked = () => jest.mocked(showAlert).mock.calls.length > 0;

function Form() {
  const [name, setName] = useState('Boone');
  const { save } = useSave({ request });
  return (
    <>
      <SearchBox />
      <FormFrame as="sheet">
        <AppTextInput label="Name" value={name} onChangeText={setName} />
        <TouchArea onPress={() => setName('Hazel')}>
          <AppText>Propose</AppText>
        </TouchArea>
        <TouchArea onPress={() => void save()}>
          <AppText>Save</AppText>
        </TouchArea>
      </FormFrame>
    </>
  );
}

const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const press = (name: string) => fireEvent.press(screen.getByText(name));
const save = async () => {
  press('Save');
  await screen.findByText('Save');
};

test.each<[string, boolean, () => unknown]>([
  ['nothing is entered', false, () => {}],
  ['a name is typed', true, () => type('Name', 'Hazel')],
  ['the old name is typed again', false, () => [type('Name', 'B'), type('Name', 'Boone')]],
  ['something is searched', false, () => type('Search', 'Hazel')],
  ['the app fills in a name', false, () => press('Propose')],
  ['the name is saved', false, async () => [type('Name', 'Hazel'), await save()]],
  [
    'it is changed back after the save',
    true,
    async () => [type('Name', 'Hazel'), await save(), type('Name', 'Boone')],
  ],
])('when %s, a tap beside the sheet asks: %s', async (_, asks, enter) => {
  jest.clearAllMocks();
  render(
    <BottomSheet visible onClose={close}>
      <Form />
    </BottomSheet>,
  );
  await enter();
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(isAsked()).toBe(asks);
  expect(close).toHaveBeenCalledTimes(asks ? 0 : 1);
});

test('who leaves while the entries are saved is asked only after a long wait, and told when they were', async () => {
  jest.clearAllMocks();
  let answer = () => {};
  request.mockImplementationOnce(
    () => new Promise((resolve) => (answer = () => resolve({ status: 200, ok: true, data: null }))),
  );
  render(
    <BottomSheet visible onClose={close}>
      <Form />
    </BottomSheet>,
  );
  type('Name', 'Hazel');
  await save();
  fireEvent.press(screen.getByTestId('backdrop'));
  expect(isAsked()).toBe(false);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11_000);
  fireEvent.press(screen.getByTestId('backdrop'));
  clock.mockRestore();
  const [question] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(question?.title).toBe('Discard your entries?');
  await act(async () => answer());
  question?.buttons?.[1]?.onPress?.();
  expect(showAlert).toHaveBeenLastCalledWith(
    expect.objectContaining({ message: expect.stringContaining('saved') }),
  );
  expect(close).not.toHaveBeenCalled();
});
