import { daysBetween } from '#/core/dates/days';
import { AppReviewAlert } from './AppReviewAlert';
import { reviewState, type ReviewPromptState } from './reviewState';

/** What is counted: new breeders, new litters, and kits made into breeders. */
export type ReviewKind = 'breeder' | 'litter' | 'breed';

/** The other kinds, in the order in which their prompts are looked for. */
const others = {
  breeder: ['breed', 'litter'],
  litter: ['breeder', 'breed'],
  breed: ['litter', 'breeder'],
} as const;

/** Counts a success, and asks for a store rating when it is time. Callers don't wait. */
export function setReview(kind: ReviewKind): void {
  let isDue = false;
  reviewState
    .update((stored) => {
      if (stored?.success) return stored;
      const state = counted(kind, stored);
      const due = kindDue(state);
      if (!due || !canShowReviewPrompt(due, state)) return state;
      isDue = true;
      return { ...state, [`${due}Popup`]: { date: Math.floor(Date.now() / 1000), isShow: true } };
    })
    .then(() => {
      if (isDue) AppReviewAlert.show();
    })
    .catch((error: unknown) => console.warn('A success was not counted', error));
}

function counted(kind: ReviewKind, state: ReviewPromptState | null): ReviewPromptState {
  const count = (stored: number | undefined, counts: ReviewKind) =>
    Math.trunc(Number(stored ?? 0)) + (kind === counts ? 1 : 0);
  return {
    ...state,
    breeder: { breederCount: count(state?.breeder.breederCount, 'breeder') },
    litter: { litterCount: count(state?.litter.litterCount, 'litter') },
    breed: { breedCount: count(state?.breed.breedCount, 'breed') },
  };
}

/** The first kind that has reached its number and never asked. */
function kindDue(state: ReviewPromptState): ReviewKind | null {
  if (state.breeder.breederCount >= 3 && !state.breederPopup?.isShow) return 'breeder';
  if (state.litter.litterCount >= 3 && !state.litterPopup?.isShow) return 'litter';
  if (state.breed.breedCount >= 1 && !state.breedPopup?.isShow) return 'breed';
  return null;
}

/** Whether two whole days lie between today and the prompt of another kind. */
export function canShowReviewPrompt(kind: ReviewKind, state: ReviewPromptState): boolean {
  const last = others[kind].map((other) => state[`${other}Popup`]).find((prompt) => prompt?.isShow);
  return !last || daysBetween(new Date(last.date * 1000), new Date()) > 2;
}
