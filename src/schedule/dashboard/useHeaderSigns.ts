/*
 * Works out the signs in the home screen's header and hands them to the parent through a callback.
 * The unseen count comes from a cached record that a NotificationCount event can overwrite in
 * between.
 */
import { useEffect } from 'react';

import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { askIfOnline } from '#/core/requests/askIfOnline';
import { isFeatureOn } from '#/core/settings/GlobalSettings';
import type { User } from '#/core/settings/UserSettings';
import { unseenSource } from '#/schedule/notifications/unseenSource';

const source: typeof unseenSource = {
  ...unseenSource,
  // Spreading unseenSource keeps its other members; only the question is wrapped, to go through
  // askIfOnline.
  ask: (question) => askIfOnline(() => unseenSource.ask(question)),
};

/** What the header of the home screen tells besides its title. */
export type HeaderSigns = { hasNews: boolean; managesFarms: boolean };

/**
 * Only the first role counts, and a missing user or role gives false.
 */
const mayManageFarms = (user: User | undefined) =>
  isFeatureOn('farm_management') &&
  ['Administrator', 'Support'].includes(user?.roles?.[0]?.display_name ?? '');

export function useHeaderSigns(user: User | undefined, onSigns: (signs: HeaderSigns) => void) {
  const { record: unseen, change } = useCachedRecord(source);
  // The list of notifications tells how many are left, until the next ones arrive.
  useAppEvent(EventSubscription.NotificationCount, (count) => change(() => count));

  const hasNews = Boolean(unseen);
  const managesFarms = mayManageFarms(user);
  // The effect runs again when a sign or onSigns itself changes, so a caller should pass a stable
  // function.
  useEffect(() => onSigns({ hasNews, managesFarms }), [hasNews, managesFarms, onSigns]);
}
