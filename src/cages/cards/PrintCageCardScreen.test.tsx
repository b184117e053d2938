import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CageCardService } from '#/api/cages/CageCardService';
import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import { AppAlert } from '#/core/alerts';
import { downloadFile } from '#/core/downloadFile';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { PrintCageCardParams } from '#/ui/navigation/RootParamList';
import { cardFileName } from './print/cardFileName';
import { PrintCageCardScreen } from './PrintCageCardScreen';

jest.mock('#/core/downloadFile', () => ({ downloadFile: jest.fn() }));
jest.mock('#/breeders/categories/useBreederCategories', () => ({
  useBreederCategories: () => ({ categories: [{ id: 8, name: 'Show' }] }),
}));

const accepted = <Data,>(data: Data) => ({ status: 200, ok: true, data }) as never;
const hutch: CageCardTemplate = {
  id: 5,
  name: 'Hutch card',
  type: 'breeder',
  size: '3_5_index',
  orientation: 'vertical',
  hole: '0',
};
const herd = [
  { id: 1, name: 'Acorn', tattoo: '', died: 0 },
  { id: 2, name: 'Boone', tattoo: 'B2', died: 1 },
  { id: 3, name: 'Clover', tattoo: 'C3', died: 0 },
  { id: 4, name: 'Daisy', tattoo: 'D4', died: 0 },
];

beforeEach(() => {
  jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  jest
    .spyOn(CageCardService, 'getTemplates')
    .mockResolvedValue(accepted({ templates: [hutch], totalPages: 1 }));
  jest.spyOn(CageCardService, 'getBreeders').mockResolvedValue(accepted(herd));
  jest.mocked(downloadFile).mockReset().mockResolvedValue('done');
});

const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
const print = () => act(async () => void fireEvent.press(screen.getByLabelText('Print')));
const printed = () =>
  jest.mocked(downloadFile).mock.calls.map(([{ address }]) => address.split('print-batch/')[1]);

async function open(params?: PrintCageCardParams) {
  render(<PrintCageCardScreen navigation={{} as AppNavigation} route={{ params }} />);
  await act(async () => {});
}

test('for one breeder only the template is to be chosen', async () => {
  await open({ selctedBreeder: herd[0] as never, taskType: 'breeder' });
  expect(CageCardService.getTemplates).toHaveBeenCalledWith(null, 'breeder');
  await print();
  await press('Hutch card');
  await print();
  expect(printed()).toEqual(['5/1']);
  expect(AppAlert.show).toHaveBeenCalledWith('Download Successfully', 'PDF download successfully.');
});

test('the marked of the living are printed in their order, and another list starts without marks', async () => {
  await open({ selectedTemplate: hutch, taskType: 'breeder' });
  expect(screen.queryByText('Boone')).toBeNull();
  await press('Daisy');
  await press('Acorn');
  await print();
  expect(printed()).toEqual(['5/1,4']);

  await press('Show');
  await press('Bucks');
  expect(CageCardService.getBreeders).toHaveBeenLastCalledWith('buck', 8);
  await press('Show');
  await press('Categories');
  expect(CageCardService.getBreeders).toHaveBeenLastCalledWith('categories', 8);
  await print();
  expect(printed()).toHaveLength(1);
});

test('a file is named after its cards and the moment', () => {
  const now = new Date(2024, 0, 15, 9, 5, 3);
  expect(cardFileName(hutch, now)).toBe('20_breeder_vertical_3_5_index_2024_0_15_9_5_3.pdf');
});
