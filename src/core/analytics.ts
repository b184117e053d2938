import { FirebaseEvent, type MixPanelType } from '#/core/enums/usageEvents';
import { logEvent, trackEvent } from '#/platform/analytics';

type Properties = Record<string, unknown>;

/** Tells both analytics services what the user did. Nobody waits for them. */
export function mixpanelEvent(name: MixPanelType, properties?: Properties) {
  void trackEvent(name, properties);
  firebaseEvent(FirebaseEvent[name], properties);
}

export function firebaseEvent(name: string, properties?: Properties) {
  void logEvent(name, properties);
}
