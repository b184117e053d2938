import { buildSettings } from './buildSettings';
import { platformFetch } from './http';
import { serviceOff } from './serviceOff';

let userId = '';

/**
 * Sends one message at once. In browsers, the package for phones keeps a queue that outlives the session, and may send
 * it twice. Events follow an answer of our server, so there is a network.
 */
async function tell(kind: 'track' | 'engage', message: (token: string) => object): Promise<void> {
  const token = buildSettings.mixpanelToken;
  if (!token) return serviceOff('Usage analytics');
  try {
    const body = new URLSearchParams({ data: JSON.stringify([message(token)]) });
    await platformFetch(`https://api.mixpanel.com/${kind}/?ip=1`, { method: 'POST', body });
  } catch (error) {
    console.warn('Usage was not recorded', error);
  }
}

export async function startAnalytics(user?: { id: string; email: string }): Promise<void> {
  userId = user?.id ?? '';
  const profile = user && { email: user.email, user_id: user.id };
  if (profile) await tell('engage', ($token) => ({ $token, $distinct_id: userId, $set: profile }));
}

export async function forgetAnalyticsUser(): Promise<void> {
  userId = '';
}

export function trackEvent(event: string, others?: Record<string, unknown>): Promise<void> {
  const properties = { time: Date.now(), distinct_id: userId, $user_id: userId, $os: 'web', ...others };
  return tell('track', (token) => ({ event, properties: { token, ...properties } }));
}
