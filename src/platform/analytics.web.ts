export { forgetAnalyticsUser, startAnalytics, trackEvent } from './mixpanel';

/** Firebase counts phones only. */
export async function logEvent(_name: string, _properties?: Record<string, unknown>): Promise<void> {}

export async function appInstanceId(): Promise<string> {
  return '';
}
