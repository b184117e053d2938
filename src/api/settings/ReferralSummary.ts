export type Referral = {
  name: string;
  email: string;
  status: string;
  /** When it last changed, as the server writes it. */
  updated?: string | null;
};

/** The people whom the user referred, and the credit earned by it. */
export type ReferralSummary = {
  referrals: Referral[];
  referrals_credit: number;
  /** The e-mail address of the user's own referrer, or empty. */
  referred_by?: string | null;
};
