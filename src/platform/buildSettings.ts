import { requireOptionalNativeModule } from 'expo';
import Constants from 'expo-constants';

/** What `app.config.ts` hands to the running app. An outside service whose key is missing is off. */
export type BuildSettings = {
  production: boolean;
  apiProduction?: string;
  apiStaging?: string;
  crispWebsiteId?: string;
  mixpanelToken?: string;
  sentryDsn?: string;
  cloudHost?: string;
  cloudPhotos?: string;
  cloudName?: string;
  cloudKey?: string;
  cloudSecret?: string;
  cloudPreset?: string;
  sampleQrPicture?: string;
  /** Push messages and Firebase's analytics. */
  firebase?: boolean;
  googleWebClientId?: string;
  googleIosClientId?: string;
  facebookAppId?: string;
  appStoreId?: string;
  /** Pages and the mail address for help; the More menu shows those that are set. */
  knowledgeBase?: string;
  feedbackPortal?: string;
  facebookGroup?: string;
  /** What the deletion of an account means. */
  deleteAccountHelp?: string;
  /** Our own profiles, where breeders can point their friends to. */
  instagramProfile?: string;
  facebookProfile?: string;
  twitterProfile?: string;
  supportEmail?: string;
  /** The start page of the blog, opened from the home screen. */
  blog?: string;
  /** How to use the genetic prediction. */
  predictionHelp?: string;
  /** Style and scripts for the table of a genetic prediction, which can also be read without them. */
  bootstrapStyle?: string;
  jqueryScript?: string;
  bootstrapScript?: string;
  termsOfService?: string;
  privacyPolicy?: string;
  updatesKeyIos?: string;
  updatesKeyAndroid?: string;
};

type Config = { extra?: Partial<BuildSettings> };

export const appVersion = Constants.expoConfig?.version ?? '';

export const buildSettings: BuildSettings = {
  production: false,
  ...((Constants.expoConfig as Config | null) ?? installedConfig())?.extra,
};

/** A package that came over the air may bring no settings; those of the installed app hold then. */
function installedConfig(): Config | undefined {
  const constants = requireOptionalNativeModule<{ manifest?: Config | string }>('ExponentConstants');
  const config = constants?.manifest;
  return typeof config === 'string' ? JSON.parse(config) : config;
}

/** Chooses the production server, and signed photo uploads with it. */
export const ISPRODUCTION = buildSettings.production;

/** The root address of the server, ending in "/". Every request's address begins with it. */
export const apiBaseUri = absoluteBase(
  (ISPRODUCTION ? buildSettings.apiProduction : buildSettings.apiStaging) || '/server/',
);

/** The root address to which photos are uploaded, ending in "/". */
export const imageHostUri = absoluteBase(buildSettings.cloudHost || '/server/image-host/');

/** The root address under which they can then be seen, ending in "/". */
export const photosUri = absoluteBase(buildSettings.cloudPhotos || '/server/uploads/');

function absoluteBase(address: string): string {
  const base = address.endsWith('/') ? address : `${address}/`;
  return base.startsWith('/') ? pageOrigin() + base : base;
}

/** Where the app itself came from: the page's origin, or the machine that serves a development build. */
function pageOrigin(): string {
  const page = globalThis.location as Location | undefined;
  if (page?.origin?.startsWith('http')) return page.origin;
  return `http://${Constants.expoConfig?.hostUri?.split('/')[0] ?? 'localhost:8081'}`;
}
