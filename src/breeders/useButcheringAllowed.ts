import { useEffect, useState } from 'react';

import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { getUsagePurpose } from '#/core/settings/currentSettings';

/** Whether the screens offer butchering: the account breeds for pelts or meat, or never said what for. */
export function useButcheringAllowed() {
  const [isAllowed, setAllowed] = useState(true);
  const read = () => void getUsagePurpose().then(setAllowed);
  useEffect(read, []);
  useAppEvent(EventSubscription.NavigationEvent, read);
  return isAllowed;
}
