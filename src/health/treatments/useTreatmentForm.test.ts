import { act, renderHook } from '@testing-library/react-native';

import type { Ailment } from '#/api/health/Ailment';
import { HealthService } from '#/api/health/HealthService';
import { AppAlert } from '#/core/alerts';
import { createOnce } from '#/core/records/createOnce';
import type { BreedChain, TreatmentChainData } from '#/core/settings/BreedChain';
import { medicationOf } from './treatmentBodies';
import { useTreatmentForm } from './useTreatmentForm';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/core/settings/askSettings');

const accepted = (data = {}) => ({ status: 200, ok: true, data }) as never;
const refused = { status: 422, ok: false, data: { errors: { name: ['Name it'] } } } as never;

function open() {
  const log: string[] = [];
  jest.spyOn(AppAlert, 'show').mockImplementation((title, text) => void log.push(`${title}: ${text}`));
  const answers = { ailment: accepted({ id: 12 }), treatment: accepted() };
  jest.spyOn(HealthService, 'addAilments').mockImplementation(async ({ name }) => {
    log.push(`add ailment ${name}`);
    return answers.ailment;
  });
  jest.spyOn(HealthService, 'updateAilments').mockImplementation(async ({ name }, _, id) => {
    log.push(`change ailment ${id} ${name}`);
    return answers.ailment;
  });
  jest.spyOn(HealthService, 'addTreatments').mockImplementation(async ({ ailment_id }) => {
    log.push(`add treatment of ${ailment_id}`);
    return answers.treatment;
  });
  const { result } = renderHook(() =>
    useTreatmentForm({
      isTreatment: false,
      afterSave: () => log.push('reload'),
      closeModal: () => log.push('close'),
    }),
  );
  const save = async () => {
    log.length = 0;
    await act(async () => result.current.save());
    return log;
  };
  const change = (name: string) =>
    act(() =>
      result.current.change({
        breeder: { id: 4, label: 'Acorn' },
        ailment: { name, symptom: '', notes: '' },
      }),
    );
  return { result, answers, save, change };
}

afterEach(() => jest.restoreAllMocks());

test('a health record without an animal is not sent', async () => {
  const { result, save, change } = open();
  expect(await save()).toEqual([]);
  expect(result.current.showsErrors).toBe(true);
  change('Mites');
  expect(result.current.showsErrors).toBe(false);
});

test('a refused ailment gets no treatment, and one whose treatment was refused is not recorded twice', async () => {
  const { answers, save, change } = open();
  change('Mites');
  answers.ailment = refused;
  expect(await save()).toEqual(['add ailment Mites', 'Failed: Name it']);

  answers.ailment = accepted({ id: 12 });
  answers.treatment = refused;
  expect(await save()).toEqual(['add ailment Mites', 'add treatment of 12', 'Failed: Name it']);

  change('Ear mites');
  answers.treatment = accepted();
  expect(await save()).toEqual([
    'change ailment 12 Ear mites',
    'add treatment of 12',
    'Success: Treatment Added Successfully',
    'reload',
    'close',
  ]);
});

test('a template that was never filled in gives its name, and no dose of another one', () => {
  const { result } = open();
  const blank = { id: 1, name: 'Mites', items: [], data: null };
  const data = { medication: 'Ivermectin', dosage_value: '0.2' } as TreatmentChainData;
  const choose = (preset: BreedChain) => act(() => result.current.fillIn(preset));
  act(() => result.current.change({ medication: medicationOf({ medication: 'Sulfur' }) }));
  choose(blank);
  expect(result.current.draft).toMatchObject({ name: 'Mites', medication: { medication: 'Sulfur' } });
  choose({ ...blank, name: 'Worms', data });
  act(() => result.current.change({ medication: { ...result.current.draft.medication, method: 'Oral' } }));
  choose(blank);
  expect(result.current.draft).toMatchObject({ name: 'Mites', medication: medicationOf({ method: 'Oral' }) });
});

test('a treatment whose answer is lost is not taken for that of a form that saves at the same time', async () => {
  const rows: { id: number; name?: string }[] = [];
  const create = createOnce({
    async send({ name }: { name?: string }) {
      rows.push({ id: rows.length, name });
      if (rows.length === 1) throw new Error('Network request failed');
      return accepted();
    },
    ask: async () => accepted(rows),
    pageOf: () => ({ data: rows }),
    entriesOf: ({ name }) => ({ name }),
  });
  jest.spyOn(HealthService, 'addTreatments').mockImplementation(create as never);
  const arrive: (() => void)[] = [];
  jest
    .spyOn(HealthService, 'updateAilments')
    .mockImplementation(() => new Promise((resolve) => arrive.push(() => resolve(accepted()))));
  const selectedAilment = { id: 12, name: 'Mites', breeder: { id: 4, name: 'Acorn' } } as Ailment;
  const props = { selectedAilment, isTreatment: false, afterSave: () => {}, closeModal: () => {} };
  for (const name of ['Drops', 'Salve']) {
    const { result } = renderHook(() => useTreatmentForm(props));
    act(() => result.current.change({ name }));
    await act(async () => result.current.save());
  }
  for (const answer of arrive) await act(async () => answer());
  expect(rows.map(({ name }) => name)).toEqual(['Drops', 'Salve']);
});
