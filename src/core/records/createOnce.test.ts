import { accepted, type Answer } from '#/core/requests/Answer';
import { showAlert } from '#/platform/alert';
import { createOnce, withSavingForm } from './createOnce';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/core/settings/askSettings');

type Bill = { number?: string; name: string; amount: number | string };

/** A ledger whose server carries out every request, even if the answer then gets lost. */
function openLedger(older: Bill[] = []) {
  const bills = older.map((bill, index) => ({ id: index + 1, ...bill }));
  const asked: string[] = [];
  const lost: boolean[] = [];
  const answer = async <Data>(request: string, data: () => Data): Promise<Answer<Data>> => {
    asked.push(request);
    const result = accepted(data());
    if (lost.shift()) throw new Error('Network request failed');
    return result;
  };
  const create = createOnce({
    send: (bill: Bill) =>
      answer('add', () => {
        bills.push({ id: bills.length + 1, ...bill });
        return { id: bills.length };
      }),
    ask: () => answer('list', () => bills.map((bill) => ({ ...bill, amount: `${bill.amount}.00` }))),
    pageOf: (data) => ({ data }),
    entriesOf: ({ name, amount }) => ({ name, amount }),
    isNumbered: (bill) => Boolean(bill.number),
    savedOf: ({ id }) => ({ id }),
    correct: ({ id }, bill) => answer('correct', () => Object.assign(bills[id - 1] ?? {}, bill)),
  });
  return {
    amounts: () => bills.map(({ amount }) => amount),
    asked,
    /** Presses "Save" in a form, and tells which answers get lost. */
    async save(entered: Bill | Bill[], losing: boolean[] = [], form: object = asked) {
      lost.splice(0, lost.length, ...losing);
      const [first, second] = [entered].flat() as [Bill, Bill?];
      return withSavingForm(form, async () => {
        const answer = await create(first);
        return second ? create(second) : answer;
      }).catch(() => null);
    },
  };
}

const hay = { name: 'Hay', amount: 40 };
const numbered = { ...hay, number: 'A1' };

const reply = (button: string) =>
  jest
    .mocked(showAlert)
    .mockImplementation(({ buttons }) => buttons?.find(({ text }) => text === button)?.onPress?.());

beforeEach(() => jest.mocked(showAlert).mockReset());

test('the ordinary way is one request, and two equal records are two', async () => {
  const { save, asked, amounts } = openLedger();
  await save(hay);
  await save(hay);
  expect([asked, amounts()]).toEqual([
    ['add', 'add'],
    [40, 40],
  ]);
});

test('what a lost answer has left is known by its number, and corrected until that is answered', async () => {
  const { save, asked, amounts } = openLedger();
  await save(numbered, [true]);
  await save({ ...numbered, amount: 45 }, [false, true]);
  // Back to what was sent first: the server has the other amount by now.
  expect((await save(numbered))?.data).toEqual({ id: 1 });
  expect([asked, amounts()]).toEqual([['add', 'list', 'correct', 'correct'], [40]]);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each([
  ['No', [40]],
  ['Add another', [40, 40]],
])('whether one just like it is older, the user knows: "%s"', async (button, expected) => {
  const { save, amounts } = openLedger();
  reply(button);
  await save(hay, [true]);
  // Without the list, nobody knows whether the record exists, so nothing is sent.
  expect(await save(hay, [true])).toBeNull();
  expect(showAlert).not.toHaveBeenCalled();
  expect((await save(hay))?.ok).toBe(true);
  expect(amounts()).toEqual(expected);
});

const straw = { number: 'A2', name: 'Straw', amount: 5 };

test('a form that was closed and is filled in once more finds its record, and no other form takes that for its own', async () => {
  const { save, amounts } = openLedger();
  await save(numbered, [true]);
  const next = {};
  await save(straw, [], next);
  await save(numbered, [], next);
  expect(amounts()).toEqual([40, 5]);
});

test('what a form creates in two steps stays its own while another one saves', async () => {
  const { save, amounts } = openLedger();
  const saving = save([numbered, straw], [false, true]);
  void withSavingForm({}, () => new Promise(() => {}));
  await saving;
  await save({ ...straw, amount: 6 });
  expect(amounts()).toEqual([40, 6]);
});
