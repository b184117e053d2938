import { jsonEntry } from '#/core/storage/entries';

/** When a prompt was shown, in Unix seconds. */
type ShownPrompt = { date: number; isShow: true };

/** What the user has added so far, and which prompts for a store rating came of it. */
export type ReviewPromptState = {
  breeder: { breederCount: number };
  litter: { litterCount: number };
  /** Kits made into breeders. */
  breed: { breedCount: number };
  breederPopup?: ShownPrompt;
  litterPopup?: ShownPrompt;
  breedPopup?: ShownPrompt;
  /** The user has rated: nothing is counted or asked any more. */
  success?: boolean;
};

export const reviewState = jsonEntry<ReviewPromptState>('review');

export const getReview = reviewState.read;

/** Notes that the user has rated, if anything was counted yet. */
export function setIsReviewPopshow(success: boolean): Promise<void> {
  return reviewState.update((state) => state && { ...state, success });
}
