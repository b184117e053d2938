/*
 * Ties the cached referral summary to the server request that renews it.
 */
import { getReferal, setReferal } from '#/api/LocalCache';
import { AccountService } from '#/api/settings/AccountService';
import type { ReferralSummary } from '#/api/settings/ReferralSummary';
import type { RecordSource } from '#/core/hooks/RecordLoader';

/** Whom the user has brought. */
export const referralSource: RecordSource<undefined, ReferralSummary> = {
  read: getReferal,
  ask: AccountService.getReferrals,
  // An empty array passes, so having no referrals counts as a known result.
  recordOf: (summary) => (Array.isArray(summary.referrals) ? summary : null),
  write: setReferal,
};
