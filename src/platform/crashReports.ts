import type { Breadcrumb } from '@sentry/react-native';

import { buildSettings } from './buildSettings';
import { isBrowser } from './device';
import { serviceOff } from './serviceOff';

type Sentry = typeof import('@sentry/react-native');

/** Loaded only where there is an account to report to; what is reported meanwhile waits for it. */
let reporter: Promise<Sentry> | undefined;

export function startCrashReports(): void {
  const dsn = buildSettings.sentryDsn;
  if (!dsn) return serviceOff('Crash reports');
  reporter = import('@sentry/react-native').then((sentry) => {
    sentry.init({
      dsn,
      environment: buildSettings.production ? 'production' : 'staging',
      sendDefaultPii: false,
      enableWatchdogTerminationTracking: false,
      enableAppHangTracking: true,
      appHangTimeoutInterval: 5,
      replaysSessionSampleRate: 1,
      replaysOnErrorSampleRate: 1,
      integrations: [maskedRecorder(sentry)],
      beforeBreadcrumb: cleanStep,
      // iOS notes requests a second time, with their query. Its switch is missing from the types.
      ...{ enableNetworkBreadcrumbs: false },
    });
    return sentry;
  });
  reporter.catch((error: unknown) => console.warn('Crash reports did not start', error));
}

/** A browser describes what was tapped with its label, such as `div[aria-label="Menu of Juniper"]`. */
const withoutLabels = <Step extends { message?: string }>(step: Step): Step =>
  step.message === undefined ? step : { ...step, message: step.message.replace(/\[[\w-]+=".*?"\]/gs, '') };

/** A recording shows where people tap, never what their records say. */
function maskedRecorder(sentry: Sentry) {
  return isBrowser
    ? sentry.browserReplayIntegration({
        maskAllText: true,
        maskAllInputs: true,
        blockAllMedia: true,
        maskAttributes: ['title', 'placeholder', 'aria-label', 'alt'],
        beforeAddRecordingEvent(event) {
          // What was tapped stands beside the recorded page as well.
          if ('payload' in event.data && 'message' in event.data.payload)
            Object.assign(event.data.payload, withoutLabels(event.data.payload as { message?: string }));
          return event;
        },
      })
    : sentry.mobileReplayIntegration({ maskAllText: true, maskAllImages: true, maskAllVectors: true });
}

/** What a report tells of a step that led to it; null leaves the step out. */
function cleanStep(step: Breadcrumb): Breadcrumb | null {
  // Only the question about the network is a HEAD. Asked every three seconds, it would push out all other steps.
  if (step.data?.method === 'HEAD') return null;
  const clean = withoutLabels(step);
  if (typeof step.data?.url !== 'string') return clean;
  // The query of a photo upload holds its signature.
  return { ...clean, data: { ...step.data, url: step.data.url.split('?')[0] } };
}

function report(run: (sentry: Sentry) => void): void {
  reporter?.then(run).catch(() => {});
}

/** Whose reports follow; null when nobody is signed in. */
export function setCrashUser(user: { email: string } | null): void {
  report((sentry) => sentry.setUser(user));
}

/** Reports something that went wrong without a crash. Callers keep secrets out of both. */
export function reportMessage(text: string, extra?: Record<string, unknown>): void {
  report((sentry) => sentry.captureMessage(text, { extra }));
}
