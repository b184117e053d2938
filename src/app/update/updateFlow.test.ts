/*
 * Checks the flow's reducer and the rule for putting off as plain functions, without rendering. A
 * table gives a starting flow, one step and the fields expected afterwards.
 */
import { SyncStatus, type UpdatePackage } from '#/platform/updates';

import { canPutOff, nextFlow, noUpdate, type UpdateFlow, UpdateState, type UpdateStep } from './updateFlow';

const { None, Update, Syncing, Updated, NeedStoreUpdate } = UpdateState;

const updateInfo: UpdatePackage = { label: 'v7', appVersion: '1.0.0', isMandatory: false, description: '' };
/**
 * A resting flow moved to the given state, with only the fields that matter to the case changed.
 */
const at = (state: UpdateState, flow: Partial<UpdateFlow> = {}): UpdateFlow => ({
  ...noUpdate,
  state,
  ...flow,
});
const offered: UpdateStep = { type: 'offered', updateInfo };
const status = (reported: SyncStatus): UpdateStep => ({ type: 'status', status: reported });
const progress = (received: number, total: number): UpdateStep => ({ type: 'progress', received, total });

// Late steps are the point of many rows: an offer during a download, or an end of synchronising
// after the store was called for, must not take over the card. Progress of 50 out of 100 gives
// 0.5, while a total of 0 gives 0 rather than a division by zero.
test.each<[string, UpdateFlow, UpdateStep, Partial<UpdateFlow>]>([
  ['a package is offered', at(None), offered, { state: Update, updateInfo }],
  ['a late offer leaves a download alone', at(Syncing), offered, { state: Syncing, updateInfo: null }],
  ['what was put off is not offered again', at(None, { updateLater: true }), offered, { state: None }],
  [
    'an offer turns a card round that leaves',
    at(Syncing, { isLeaving: true }),
    offered,
    { isLeaving: false },
  ],
  ['an update is put off', at(Update), { type: 'putOff' }, { isLeaving: true, updateLater: true }],
  ['only the restart is put off', at(Updated), { type: 'putOff' }, { isLeaving: true, updateLater: false }],
  ['installed', at(Syncing), status(SyncStatus.UpdateInstalled), { state: Updated, isLeaving: false }],
  ['a failure hides the card', at(Syncing), status(SyncStatus.UnknownError), { isLeaving: true }],
  ['nothing new hides the card', at(Syncing), status(SyncStatus.UpToDate), { isLeaving: true }],
  [
    'the end of a download leaves the way to the store open',
    at(NeedStoreUpdate),
    status(SyncStatus.UpToDate),
    { state: NeedStoreUpdate, isLeaving: false },
  ],
  ['half is there', at(Syncing), progress(50, 100), { currentProgress: 0.5 }],
  ['nobody knows how much there is', at(Syncing), progress(50, 0), { currentProgress: 0 }],
])('%s', (_, flow, step, expected) => {
  // Compares only the fields named in the row, so the others may change unnoticed.
  expect(nextFlow(flow, step)).toMatchObject(expected);
});

test('a mandatory update can not be put off, nor can one that is being downloaded', () => {
  const mandatory = { updateInfo: { ...updateInfo, isMandatory: true } };
  // The store switch is on here and off in the next check, which shows that it has no say outside
  // `NeedStoreUpdate`.
  expect(
    [at(Update, { updateInfo }), at(Updated, { updateInfo })].map((flow) => canPutOff(flow, true)),
  ).toEqual([true, true]);
  // The syncing flow has no package, which would otherwise count as optional, so its state alone
  // forbids putting off.
  expect(
    [at(Update, mandatory), at(Updated, mandatory), at(Syncing)].map((flow) => canPutOff(flow, false)),
  ).toEqual([false, false, false]);
  // Here the value stands for the store switch, not for the package's own flag: on gives false,
  // off gives true.
  expect([true, false].map((isMandatory) => canPutOff(at(NeedStoreUpdate), isMandatory))).toEqual([
    false,
    true,
  ]);
});
