import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CageCardService } from '#/api/cages/CageCardService';
import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import { AppAlert } from '#/core/alerts';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { CreateOrUpdateTemplateScreen } from './CreateOrUpdateTemplateScreen';

const accepted = <Data,>(data: Data) => ({ status: 200, ok: true, data }) as never;
const template: CageCardTemplate = {
  id: 0,
  name: 'Litter card',
  type: 'litter',
  size: '3_5_index',
  orientation: 'vertical',
  hole: '0',
  fields: {
    1: 'given_id',
    4: 'custom:Keep warm',
    table: 'yes',
    litter_table_1: 'sex',
    litter_table_2: 'blank',
  },
};
const navigation = { navigate: jest.fn(), goBack: jest.fn(), isFocused: () => true };
const onSave = jest.fn();
const keepFields = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const keys = { main: ['given_id', 'breed', 'custom'], table: ['given_id', 'sex', 'blank'] };
  jest.spyOn(CageCardService, 'getFieldsList').mockResolvedValue(accepted({ breeder: keys, litter: keys }));
  const kits = [
    { id: 1, sex: '<i class="fa fa-mars"></i>' },
    { id: 2, sex: '<i class="fa fa-venus"></i>' },
  ];
  jest
    .spyOn(CageCardService, 'getFirstEntities')
    .mockResolvedValue(accepted({ litter: { given_id: 'L-7', rabbit_kits: kits } }));
});

async function open(changed: object = {}) {
  const params = { template, onSave, keepFields, ...changed };
  render(
    <CreateOrUpdateTemplateScreen navigation={navigation as unknown as AppNavigation} route={{ params }} />,
  );
  await act(async () => {});
}

const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

test('a card that the server refuses stays as it is, and is sent again', async () => {
  const add = jest
    .spyOn(CageCardService, 'add')
    .mockResolvedValueOnce(accepted({ errors: { name: ['The name is taken.'] } }))
    .mockResolvedValueOnce(accepted({ status: true }));
  await open();
  fireEvent.changeText(screen.getByPlaceholderText('Enter text...'), 'Keep warm: 20°');
  const fields = { ...template.fields, 4: 'custom:Keep warm: 20°' };
  expect(keepFields).toHaveBeenLastCalledWith(fields);

  await press('Save');
  expect(AppAlert.show).toHaveBeenCalledWith('Failed', 'The name is taken.');
  expect(navigation.navigate).not.toHaveBeenCalled();

  await press('Save');
  expect(add.mock.calls).toEqual([[{ ...template, fields }], [{ ...template, fields }]]);
  expect(onSave).toHaveBeenCalledTimes(1);
  expect(navigation.navigate).toHaveBeenCalledWith('Contacts');
});

test('a stored template gets the size that it lacked, and keeps what another device has changed', async () => {
  const { size: _, ...before } = { ...template, id: 4 };
  const stored = { ...before, size: '9_9_poster', name: 'Barn card' };
  jest
    .spyOn(CageCardService, 'getTemplates')
    .mockResolvedValue(accepted({ templates: [stored], totalPages: 1 }));
  const update = jest.spyOn(CageCardService, 'update').mockResolvedValue(accepted({ status: true }));
  await open({ template: { ...template, id: 4 }, before });
  await press('Save');
  expect(update).toHaveBeenCalledWith({ ...stored, size: '3_5_index' });
});

test('the preview shows the sample litter with its kits', async () => {
  await open();
  await act(async () => void fireEvent.press(screen.getByLabelText('View')));
  for (const text of ['L-7', 'Keep warm']) expect(screen.getByText(text)).toBeTruthy();
  for (const sex of ['Buck', 'Doe']) expect(screen.getByLabelText(sex)).toBeTruthy();
});

test('without sample records the fields can be chosen all the same', async () => {
  jest.spyOn(CageCardService, 'getFirstEntities').mockRejectedValue(new Error('Network request failed'));
  await open();
  expect(screen.getByText('Litter Table')).toBeTruthy();
});
