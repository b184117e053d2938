import type { LedgerFilter } from '#/core/enums/listChoices';

/** The topics of `AppEventBus`. */
export const EventSubscription = {
  BreederEvents: 'BreederEvents',
  LedgersEvents: 'LedgersEvents',
  LitterEvents: 'LitterEvents',
  RefreshLitters: 'RefreshLitters',
  RefreshDashboard: 'RefreshDashboard',
  RefreshFrams: 'RefreshFrams',
  ScheduleEvents: 'ScheduleEvents',
  SettingsEvent: 'SettingsEvent',
  ScheduleSettingsEvent: 'ScheduleSettingsEvent',
  LoadBreeders: 'LoadBreeders',
  BreederCategoryMenu: 'BreederCategoryMenu',
  NotificationCount: 'NotificationCount',
  CageCardEvents: 'CageCardEvents',
  QRScannerBreederEvent: 'QRScannerBreederEvent',
  QRScannerLitterEvent: 'QRScannerLitterEvent',
  NavigationEvent: 'NavigationEvent',
  RefreshKits: 'RefreshKits',
  RefreshRoles: 'RefreshRoles',
  NoNetwork: 'NoNetwork',
  BreederActive: 'BreederActive',
  DateFormatEvent: 'DateFormatEvent',
  /** The server has accepted a request: it can be reached. */
  ServerAnswered: 'ServerAnswered',
  /** The server no longer knows who is signed in. */
  SessionEnded: 'SessionEnded',
  /** Work was put into the offline queue, or a run has changed it. */
  QueueHistory: 'QueueHistory',
  // Screens follow these four, though nothing in the app publishes them yet.
  QRScannerEvent: 'QRScannerEvent',
  ScheduleSettings: 'ScheduleSettings',
  PedigreeSettings: 'PedigreeSettings',
  ReportEvents: 'ReportEvents',
  // Nobody publishes or follows these two yet.
  GeneralSettings: 'GeneralSettings',
  PedigreeReload: 'PedigreeReload',
} as const;
export type EventSubscription = (typeof EventSubscription)[keyof typeof EventSubscription];

/** A check for a newer package in the background has ended. */
export const UPDATE_DID_CHECK_EVENT = 'UpdateDidCheck';

export type EventTopic = EventSubscription | typeof UPDATE_DID_CHECK_EVENT;

/** Which tab, filter or task type a list should show. */
type ListEvent = { type: string };

/** The payload of each topic. Topics that aren't listed have none. */
type Payloads = {
  BreederEvents: ListEvent;
  QRScannerEvent: boolean;
  LedgersEvents: { type: LedgerFilter };
  LitterEvents: ListEvent;
  RefreshLitters: ListEvent | undefined;
  ScheduleEvents: ListEvent;
  SettingsEvent: { isRefresh: boolean } | undefined;
  BreederCategoryMenu: { id: number | string; name: string };
  NotificationCount: number;
  QRScannerBreederEvent: { id: number | string };
  QRScannerLitterEvent: { litterId: number | string };
  NoNetwork: { isConnected: boolean };
};
export type EventPayload<Topic extends EventTopic> = Topic extends keyof Payloads
  ? Payloads[Topic]
  : undefined;

type Listener = { topic: EventTopic; handler: (payload: never) => void };

let listeners: readonly Listener[] = [];

/** Tells screens what changed elsewhere. An event that nobody listens to is lost. */
export const AppEventBus = {
  publish<Topic extends EventTopic>(
    topic: Topic,
    ...[payload]: undefined extends EventPayload<Topic> ? [EventPayload<Topic>?] : [EventPayload<Topic>]
  ) {
    for (const listener of listeners) {
      // A listener may have been removed by the one before it.
      if (listener.topic !== topic || !listeners.includes(listener)) continue;
      try {
        listener.handler(payload as never);
      } catch (error) {
        // One failing listener must not stop the publisher, nor the other listeners.
        console.error(`A listener of ${topic} failed`, error);
      }
    }
  },

  subscribe<Topic extends EventTopic>(topic: Topic, handler: (payload: EventPayload<Topic>) => void) {
    const listener: Listener = { topic, handler };
    listeners = [...listeners, listener];
    return {
      remove() {
        listeners = listeners.filter((other) => other !== listener);
      },
    };
  },
};
