import Constants from 'expo-constants';

/** The settings that `app.config.ts` puts into a build. */
export interface BuildValues {
  DEV: boolean;
  ZEP: boolean;
  PRODUCTION: boolean;
  ENDPOINT_RELEASE: string;
  /** This server and the next two are not named in the release edition, which never uses them. */
  ENDPOINT_PREPROD: string;
  ENDPOINT_STAGE: string;
  ENDPOINT_INTERNAL: string;
  APP_SCHEME: string;
  APP_HOST: string;
  APP_HOST_SELLERS: string;
  APP_HOST_WWW: string;
  /** Scheme, host and port of the seller web dashboard. */
  DASHBOARD_ORIGIN: string;
  /** What all hosts of the seller web dashboard end with: their common session is set there. */
  DASHBOARD_COOKIE_DOMAIN: string;
  /** Where the marketplace's pictures and legal pages lie. */
  STATIC_HOST: string;
  /** Where buyers find the products. */
  CONSUMER_HOST: string;
  /** Scheme, host and port of the marketplace's main web site, where sellers pay. */
  MARKETPLACE_ORIGIN: string;
  /** Explains how payments are worked out. */
  SETTLEMENT_ARTICLE: string;
  /** Plays the tutorial videos, below `/embed/`. */
  VIDEO_HOST: string;
  /** Has a picture of each video, below `/vi/`. */
  VIDEO_PICTURE_HOST: string;
  /** The id of the video about rewards. */
  REWARDS_VIDEO: string;
  /** What the back-end writes in place of it before the pictures of some products. */
  PICTURE_CDN: string;
  DEVICE_STORAGE_KEY: string;
  USER_STORAGE_KEY: string;
  PLATFORM_KEY_ANDROID: string;
  PLATFORM_KEY_IOS: string;
  MIXPANEL_ID: string;
  MOENGAGE_KEY: string;
  ANDROID_APP_CODE: string;
  ANDROID_APP_STORE_LINK: string;
  IOS_APP_STORE_LINK: string;
  IOS_APP_STORE_LOOKUP: string;
}

const values = Constants.expoConfig?.extra;

// An update over the air brings its own. The phone goes back to the last bundle that started.
if (!values?.ENDPOINT_RELEASE) throw new Error('This bundle came without the values of its build.');

export const buildValues = values as BuildValues;
