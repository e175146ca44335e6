import {relative} from 'node:path';
import type {ExpoConfig} from 'expo/config';

/**
 * Editions of the app: `dev` has the developer's switches, `zep` is the internal one, `release` is
 * what sellers install, and `demo` behaves like `release` but talks to the demo marketplace.
 */
const edition = process.env.APP_EDITION ?? 'dev';
if (!['dev', 'zep', 'release', 'demo'].includes(edition)) {
  throw new Error(`There is no edition "${edition}".`);
}

// Gradle and Xcode read this file once more: without the edition, sellers would get the developer's.
if (process.env.NODE_ENV === 'production' && !process.env.APP_EDITION) {
  throw new Error('A release build needs APP_EDITION and its settings in the environment.');
}

/**
 * Every address and key of a build, by the name of its environment variable. The values here belong
 * to the demo marketplace, and only builds that talk to it may use them.
 */
const demoSettings = {
  ENDPOINT_RELEASE: 'http://localhost:8081',
  ENDPOINT_PREPROD: 'http://localhost:8081',
  ENDPOINT_STAGE: 'http://localhost:8081',
  ENDPOINT_INTERNAL: 'http://localhost:8081',
  APP_SCHEME: 'ovsellerapp',
  APP_HOST: 'seller.orvanta.test',
  APP_HOST_SELLERS: 'sellers.orvanta.test',
  APP_HOST_WWW: 'www.seller.orvanta.test',
  DASHBOARD_ORIGIN: 'http://localhost:8082',
  DASHBOARD_COOKIE_DOMAIN: 'localhost',
  STATIC_HOST: 'http://localhost:8082/static',
  CONSUMER_HOST: 'http://localhost:8082/shop',
  MARKETPLACE_ORIGIN: 'http://localhost:8082',
  SETTLEMENT_ARTICLE: 'http://localhost:8082/learner/articles/show/settlements',
  VIDEO_HOST: 'http://localhost:8082',
  VIDEO_PICTURE_HOST: 'http://localhost:8082',
  REWARDS_VIDEO: 'how-rewards-work',
  PICTURE_CDN: 'https://pictures.orvanta.test',
  DEVICE_STORAGE_KEY: 'dev1ce#St0re',
  USER_STORAGE_KEY: 'us3r#St0rage',
  PLATFORM_KEY_ANDROID: 'demo-android-key1',
  PLATFORM_KEY_IOS: 'demo-ios-platform',
  MIXPANEL_ID: 'demo-mixpanel',
  MOENGAGE_KEY: 'demo-moengage',
  ANDROID_APP_CODE: '210',
  ANDROID_APP_STORE_LINK: 'https://play.example/store/apps/details?id=test.orvanta.stallwick',
  IOS_APP_STORE_LINK: 'https://apps.example/app/id100200300',
  IOS_APP_STORE_LOOKUP: 'https://itunes.example',
};

const talksToDemo = edition === 'dev' || edition === 'demo';

/** What sellers install does not name them: anybody can unpack it. */
const internalServers = ['ENDPOINT_PREPROD', 'ENDPOINT_STAGE', 'ENDPOINT_INTERNAL'];

const settings = Object.fromEntries(
  Object.entries(demoSettings)
    .filter(([name]) => edition !== 'release' || !internalServers.includes(name))
    .map(([name, demoValue]) => {
      const value = process.env[name] ?? (talksToDemo ? demoValue : undefined);
      if (value === undefined) {
        throw new Error(`The ${edition} edition needs the setting ${name} in its environment.`);
      }
      return [name, value];
    }),
) as typeof demoSettings;

/** Both phones refuse plain HTTP unless the build allows it, which no seller's build does. */
const speaksPlainHttp =
  edition !== 'release' && Object.values(settings).some(value => value.startsWith('http:'));

/**
 * Updates over the air: off unless their address is set. They are code, so the app takes none that is
 * not signed with the key of the certificate, a PEM file.
 */
function updateSettings(): Pick<ExpoConfig, 'updates' | 'runtimeVersion'> {
  const {UPDATES_URL, UPDATES_RUNTIME_VERSION, UPDATES_CERTIFICATE} = process.env;
  if (!UPDATES_URL) return {updates: {enabled: false}};
  if (!UPDATES_RUNTIME_VERSION || !UPDATES_CERTIFICATE) {
    throw new Error('UPDATES_URL needs UPDATES_RUNTIME_VERSION and UPDATES_CERTIFICATE beside it.');
  }
  return {
    runtimeVersion: UPDATES_RUNTIME_VERSION,
    updates: {
      url: UPDATES_URL,
      // Looked for below the project, wherever it lies.
      codeSigningCertificate: relative('.', UPDATES_CERTIFICATE),
      codeSigningMetadata: {keyid: 'main', alg: 'rsa-v1_5-sha256'},
    },
  };
}

/** The native parts of vendors need files or settings of the project; without them they are left out. */
const {GOOGLE_SERVICES_ANDROID, GOOGLE_SERVICES_IOS, MOENGAGE_DATA_CENTER} = process.env;

if (Boolean(GOOGLE_SERVICES_ANDROID) !== Boolean(GOOGLE_SERVICES_IOS)) {
  throw new Error('Firebase needs both GOOGLE_SERVICES_ANDROID and GOOGLE_SERVICES_IOS.');
}

const vendorPlugins: NonNullable<ExpoConfig['plugins']> = [];
if (GOOGLE_SERVICES_ANDROID) {
  vendorPlugins.push(
    '@react-native-firebase/app',
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/perf',
  );
}
if (MOENGAGE_DATA_CENTER) {
  const moEngage = {appId: settings.MOENGAGE_KEY, dataCenter: MOENGAGE_DATA_CENTER};
  vendorPlugins.push(['./plugins/withMoEngage', moEngage]);
}

/** Where the demo marketplace stands behind it, anybody may build and sign the app. */
const signing = talksToDemo ? [] : ['./plugins/withReleaseKey'];

/** Web pages on these hosts open the app. */
const linkHosts = [settings.APP_HOST, settings.APP_HOST_SELLERS, settings.APP_HOST_WWW];

/**
 * What an iPhone tells the seller when it asks. An app that lacks one is ended when it, or the file
 * field of a web page, opens the camera, the photos or the microphone.
 */
const reasonsToAsk = {
  NSCameraUsageDescription:
    'With the camera you scan the labels of your orders and take photos of products and claims.',
  NSPhotoLibraryUsageDescription:
    'From your photos you choose pictures of your products and proof for claims and tickets.',
  NSPhotoLibraryAddUsageDescription: 'Pictures that you save from a page are added to your photos.',
  NSMicrophoneUsageDescription:
    'With the microphone you search your listings by voice and record videos as proof for claims.',
  NSSpeechRecognitionUsageDescription:
    'What you say is turned into text to search your listings by voice.',
};

const appId = process.env.APP_ID ?? 'test.orvanta.stallwick';

/** `scripts/drawIcons.ts` draws the pictures of it. */
const mark = './assets/mark.png';
const brandBlue = '#2A55E5';

const config: ExpoConfig = {
  name: 'Orvanta Stallwick',
  slug: 'orvanta-stallwick',
  version: '21.0.0',
  scheme: settings.APP_SCHEME,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  primaryColor: brandBlue,
  experiments: {reactCompiler: true},
  web: {bundler: 'metro', output: 'single', favicon: './assets/icon.png'},
  android: {
    package: appId,
    versionCode: Number(settings.ANDROID_APP_CODE),
    googleServicesFile: GOOGLE_SERVICES_ANDROID,
    // Shows a developer what failed, above all other apps.
    blockedPermissions: edition === 'dev' ? [] : ['android.permission.SYSTEM_ALERT_WINDOW'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: linkHosts.map(host => ({scheme: 'https', host})),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    adaptiveIcon: {
      foregroundImage: mark,
      monochromeImage: mark,
      backgroundColor: brandBlue,
    },
  },
  ios: {
    bundleIdentifier: appId,
    appleTeamId: process.env.APPLE_TEAM_ID,
    buildNumber: settings.ANDROID_APP_CODE,
    supportsTablet: false,
    googleServicesFile: GOOGLE_SERVICES_IOS,
    associatedDomains: linkHosts.map(host => `applinks:${host}`),
    infoPlist: {
      // Sellers find their labels and invoices in the Files app.
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      NSAppTransportSecurity: {
        NSAllowsArbitraryLoads: speaksPlainHttp,
        NSAllowsLocalNetworking: speaksPlainHttp,
      },
      ...reasonsToAsk,
    },
  },
  ...updateSettings(),
  plugins: [
    ['expo-splash-screen', {image: mark, imageWidth: 288, backgroundColor: brandBlue}],
    ['expo-font', {fonts: ['./assets/fonts']}],
    [
      'expo-build-properties',
      {
        android: {usesCleartextTraffic: speaksPlainHttp},
        // Built with Xcode 27 or later, an iPhone app without scenes ends as soon as it starts.
        ios: {useFrameworks: 'static', enableSceneSupport: true},
      },
    ],
    ['expo-camera', {recordAudioAndroid: false}],
    'expo-image-picker',
    'expo-speech-recognition',
    'expo-background-task',
    [
      'expo-notifications',
      {
        icon: './assets/notification.png',
        color: brandBlue,
        defaultChannel: 'default',
        enableBackgroundRemoteNotifications: true,
      },
    ],
    ['expo-secure-store', {configureAndroidBackup: false, faceIDPermission: false}],
    './plugins/withoutCopies',
    './plugins/withPushReceiver',
    './plugins/withLinksFollowedOnce',
    './plugins/withFirebasePods',
    ['./plugins/withDashboardHost', settings.DASHBOARD_ORIGIN],
    ...signing,
    ...vendorPlugins,
  ],
  extra: {
    ...settings,
    DEV: edition === 'dev',
    ZEP: edition === 'zep',
    PRODUCTION: edition === 'release' || edition === 'demo',
  },
};

export default config;
