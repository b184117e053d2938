import type { Mixpanel } from 'mixpanel-react-native';

import { buildSettings } from './buildSettings';
import { serviceOff } from './serviceOff';

let client: Promise<Mixpanel> | undefined;

async function startClient(token: string): Promise<Mixpanel> {
  const { Mixpanel } = await import('mixpanel-react-native');
  const started = new Mixpanel(token, false);
  await started.init();
  return started;
}

/** Usage is never worth a message to the user: failures end in the log. */
async function withClient(run: (mixpanel: Mixpanel) => void): Promise<void> {
  const token = buildSettings.mixpanelToken;
  if (!token) return serviceOff('Usage analytics');
  try {
    client ??= startClient(token);
    run(await client);
  } catch (error) {
    client = undefined;
    console.warn('Usage was not recorded', error);
  }
}

/** Starts Mixpanel, for the signed-in user if there is one. */
export function startAnalytics(user?: { id: string; email: string }): Promise<void> {
  return withClient((mixpanel) => {
    if (!user) return;
    void mixpanel.identify(user.id);
    mixpanel.getPeople().set({ email: user.email, user_id: user.id });
  });
}

/** Call it after a sign-out: later events belong to somebody else. */
export function forgetAnalyticsUser(): Promise<void> {
  return withClient((mixpanel) => mixpanel.reset());
}

/** Sends an event to Mixpanel at once. */
export function trackEvent(name: string, properties?: Record<string, unknown>): Promise<void> {
  return withClient((mixpanel) => {
    mixpanel.track(name, properties);
    mixpanel.flush();
  });
}
