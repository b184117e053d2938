/*
 * Builds the full answer for one task: the brief task, then the breeder or litter it is about,
 * then the plan it belongs to. The two inner functions share the records looked up at the top, and
 * parts that don't apply come out as empty lists or are left out.
 */
import type { Barn, Task } from '../records/Barn';
import { kitsAtHand, kitsOf } from '../records/fates';
import type { Format } from '../records/Format';
import type { Account } from '../records/World';
import { showBreeder } from './breeder';
import { briefBreeder } from './briefBreeder';
import { briefTask, kindOf } from './briefTask';
import { showKit } from './kit';
import { previewChain } from './chain';
import { showLitter } from './litter';
import { briefPlan } from './plan';

/** A task with everything that the form which performs it needs, also without a network. */
export function showTask(task: Task, barn: Barn, account: Account, format: Format) {
  // The type decides which map subject_id is looked up in, since the same number may exist among
  // both breeders and litters. A subject that isn't found leaves holderName empty.
  const breeder = task.type === 'breeder' ? barn.breeders.get(task.subject_id) : undefined;
  const litter = task.type === 'litter' ? barn.litters.get(task.subject_id) : undefined;
  const plan = barn.plans.get(task.plan_id);
  const kind = kindOf(task);
  return {
    ...briefTask(task, format),
    holderName: breeder?.name ?? litter?.given_id ?? '',
    type_id: task.subject_id || '',
    relation: { id: task.subject_id ? String(task.subject_id) : '' },
    breeders: breeder ? [subjectOf(breeder)] : [],
    litters: litter ? [showLitter(litter, barn, format)] : [],
    ...(litter &&
      kind === 'weigh' && {
        kits: kitsAtHand(kitsOf(litter, barn)).map((kit) => showKit(kit, barn, format)),
      }),
    ...(plan && { breed: [briefPlan(plan, barn, format)], items: chainPreview() }),
  };

  function subjectOf(subject: NonNullable<typeof breeder>) {
    // Weighing and butchering read the weights; other dialogs only name the animal.
    return kind === 'weigh' || kind === 'butch'
      ? showBreeder(subject, barn, format)
      : briefBreeder(subject, format);
  }

  // Gives a list in either case: one preview counted from the plan's date, or an empty list when
  // the plan's chain isn't among the account's chains.
  function chainPreview() {
    const chain = account.chains.find(({ id }) => id === plan?.breed_chain_id);
    return chain && plan ? [previewChain(chain, plan.date, format)] : [];
  }
}
