import { act, renderHook } from '@testing-library/react-native';

import type { Litter } from '#/api/litters/Litter';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import type { LitterHost } from './litterMenuEntries';
import { type LitterAction, useLitterStatus } from './useLitterStatus';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const litter = { id: 7, given_id: 'A7' } as Litter;
const done = { status: true };

type Case = {
  host?: LitterHost;
  ask: LitterAction;
  button?: 'onYesPress' | 'onOtherActionPress';
  answer: object;
  request: string;
  becomes?: LitterAction;
  told?: string;
};

test.each<Case>([
  {
    ask: 'Delete',
    answer: done,
    request: 'DELETE 7',
    becomes: 'Delete',
    told: 'Litter deleted successfully',
  },
  { ask: 'Delete', host: 'profile', answer: done, request: 'DELETE 7', becomes: 'Delete' },
  { ask: 'Delete', answer: {}, request: 'DELETE 7', told: 'Failed to delete recored.' },
  { ask: 'Archive', answer: { status: false, message: 'Sold.' }, request: 'POST archive 1', told: 'Sold.' },
  {
    ask: 'Delete',
    button: 'onOtherActionPress',
    answer: done,
    request: 'POST archive 1',
    becomes: 'Archive',
  },
])(
  '$ask, answered with $answer, tells "$told"',
  async ({ host = 'list', button = 'onYesPress', ...expected }) => {
    jest.mocked(showAlert).mockClear();
    const headers = { 'content-type': 'application/json' };
    jest
      .mocked(platformFetch)
      .mockReset()
      .mockImplementation(async () => new Response(JSON.stringify(expected.answer), { headers }));
    const onDone = jest.fn();
    const { result } = renderHook(() => useLitterStatus(host, onDone));
    act(() => result.current.ask(expected.ask, litter));
    expect(result.current.question).toMatchObject({
      visible: true,
      itemName: host === 'list' ? 'this litter' : 'A7',
    });
    await act(async () => result.current.question[button]());

    const [address, init] = jest.mocked(platformFetch).mock.calls[0]!;
    const { archived = '' } = JSON.parse(String(init?.body ?? '{}')) as { archived?: number };
    expect(`${init?.method} ${address.split('/').at(-1)} ${archived}`.trim()).toBe(expected.request);
    expect(onDone.mock.calls).toEqual(expected.becomes ? [[expected.becomes, litter]] : []);
    expect(jest.mocked(showAlert).mock.calls.map(([{ message }]) => message)).toEqual(
      expected.told ? [expected.told] : [],
    );
    expect(result.current.question.visible).toBe(false);
  },
);
