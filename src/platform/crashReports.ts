import type { Breadcrumb } from '@sentry/react-native';

import { buildSettings } from './buildSettings';
import { isBrowser } from './device';
import { serviceOff } from './serviceOff';

type Sentry = typeof import('@sentry/react-native');

/** Loaded only if the build has a key for it. What is reported meanwhile waits until it is loaded. */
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
      // iOS would record each request a second time, with its query. This option is missing from the types.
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
          // The recording also names each tapped element beside the recorded page.
          if ('payload' in event.data && 'message' in event.data.payload)
            Object.assign(event.data.payload, withoutLabels(event.data.payload as { message?: string }));
          return event;
        },
      })
    : sentry.mobileReplayIntegration({ maskAllText: true, maskAllImages: true, maskAllVectors: true });
}

/** Cleans a breadcrumb, which is a step that led to a crash; null leaves it out. */
function cleanStep(step: Breadcrumb): Breadcrumb | null {
  // Only the check of the network sends HEAD requests. Every three seconds, they would push out all other steps.
  if (step.data?.method === 'HEAD') return null;
  const clean = withoutLabels(step);
  if (typeof step.data?.url !== 'string') return clean;
  // The query of a photo upload holds its signature.
  return { ...clean, data: { ...step.data, url: step.data.url.split('?')[0] } };
}

function report(run: (sentry: Sentry) => void): void {
  reporter?.then(run).catch(() => {});
}

/** The user named in later reports; null when nobody is signed in. */
export function setCrashUser(user: { email: string } | null): void {
  report((sentry) => sentry.setUser(user));
}

/** Reports something that went wrong without a crash. Callers keep secrets out of both. */
export function reportMessage(text: string, extra?: Record<string, unknown>): void {
  report((sentry) => sentry.captureMessage(text, { extra }));
}
