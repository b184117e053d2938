export type Referral = { name: string; email: string; status: string };

/** The people whom the user referred, and the credit earned by it. */
export type ReferralSummary = {
  referrals: Referral[];
  referrals_credit: number;
  /** The e-mail address of the user's own referrer, or empty. */
  referred_by?: string | null;
};
