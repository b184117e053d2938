import { useState } from 'react';

import { SettingsService } from '#/api/settings/SettingsService';
import type { PendingFeature } from '#/api/tasks/dashboard';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useSave } from '#/core/hooks/useSave';
import { askIfOnline } from '#/core/requests/askIfOnline';
import { accountOf, adoptAccount } from '#/state/session/account';

type Notices = NonNullable<Awaited<ReturnType<typeof ScheduleService.getAnnoucements>>['data']>;

const source = {
  ask: () => askIfOnline(ScheduleService.getAnnoucements),
  recordOf: (notices: Notices) => notices,
};

/** A feature that was accepted is switched on in the account's settings. */
async function reloadSettings() {
  try {
    const account = accountOf(await SettingsService.getSettings());
    if (!account) return;
    adoptAccount(account);
    AppEventBus.publish(EventSubscription.SettingsEvent);
  } catch {
    // The user has been told by the client, and the next start brings the settings.
  }
}

/** What our team has to say to this account, one thing at a time; the rest comes with the next start. */
export function useNotices() {
  const { record } = useCachedRecord(source);
  const [isRead, setRead] = useState(false);
  const [isAnswered, setAnswered] = useState(false);
  const announcement = isRead ? undefined : record?.broadcast?.[0];
  const feature = isAnswered || announcement ? undefined : record?.pending_features?.[0];

  const { save, isSaving } = useSave<PendingFeature>({
    request: (answered) => ScheduleService.newFeatureAccept(answered),
    after(_, { is_accept }) {
      setAnswered(true);
      if (is_accept) void reloadSettings();
    },
  });

  return {
    hasAny: Boolean(record?.broadcast?.length || record?.pending_features?.length),
    announcement,
    hide: () => setRead(true),
    /** Without an answer, the server will send the announcement again. */
    dismiss() {
      setRead(true);
      if (announcement) ScheduleService.deleteAnnoucements(announcement.id).catch(() => {});
    },
    feature,
    isAnswering: isSaving,
    answer: (is_accept: boolean) => feature && void save({ ...feature, is_accept }),
    postpone: () => setAnswered(true),
  };
}
