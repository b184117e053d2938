import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { apiBaseUri } from '#/platform/buildSettings';
import { accountSource } from './accountSource';

/** The address that makes whoever signs up there the user's referral; empty until the account is known. */
export function useReferralLink() {
  const { record } = useCachedRecord(accountSource);
  return record ? apiBaseUri + (record.user.slug ?? '') : '';
}
