import { act, renderHook } from '@testing-library/react-native';

import type { LedgerCategory } from '#/api/finance/LedgerCategory';
import { LedgerCategoryService } from '#/api/finance/LedgerCategoryService';
import { AppAlert } from '#/core/alerts';
import { useCategoryDialog } from './useCategoryDialog';

const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
const add = jest.spyOn(LedgerCategoryService, 'addNewCategory');
const update = jest.spyOn(LedgerCategoryService, 'updateCategory');
const feed: LedgerCategory = { id: 3, name: 'Feed' };
const accepted = { status: 200, ok: true, data: feed };

test('a refused category stays in the dialog; a change that was left does not become a new one', async () => {
  const onSaved = jest.fn();
  const { result } = renderHook(() => useCategoryDialog(onSaved));
  const dialog = () => result.current;
  const enter = async (name: string) => {
    await act(async () => dialog().setName(name));
    await act(async () => dialog().save());
  };

  act(() => dialog().open());
  await enter('  ');
  expect(dialog().nameError).toBe('The name field is required.');
  expect(add).not.toHaveBeenCalled();

  const errors = { name: ['The name has already been taken.'] };
  add.mockResolvedValueOnce({ status: 422, ok: false, data: { errors } as never });
  await enter('Feed');
  expect(alert).toHaveBeenCalledWith('Failed', errors.name[0]);
  expect(dialog()).toMatchObject({ isOpen: true, name: 'Feed' });
  add.mockResolvedValueOnce(accepted);
  await enter(' Hay');
  expect(add).toHaveBeenLastCalledWith({ name: ' Hay', description: '' });
  expect(dialog()).toMatchObject({ isOpen: false, name: '' });
  expect(onSaved).toHaveBeenCalledTimes(1);

  act(() => dialog().edit(feed));
  act(() => dialog().hide());
  act(() => dialog().open());
  expect(dialog()).toMatchObject({ isEditing: false, name: '' });

  act(() => dialog().edit(feed));
  update.mockResolvedValueOnce(accepted);
  const listed = { ...accepted, data: [feed] };
  jest.spyOn(LedgerCategoryService, 'getLedgerCategories').mockResolvedValue(listed);
  await enter('Fodder');
  expect(update).toHaveBeenLastCalledWith({ id: 3, name: 'Fodder', description: '' });
});
