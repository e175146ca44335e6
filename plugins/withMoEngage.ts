import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withMainApplication,
} from 'expo/config-plugins';

interface Settings {
  appId: string;
  /** The number that MoEngage gives with the account. */
  dataCenter: string;
}

/** Puts lines below the one that the anchor names. */
const insert = (src: string, anchor: RegExp, tag: string, newSrc: string) =>
  CodeGenerator.mergeContents({src, newSrc, anchor, tag, offset: 1, comment: '//'}).contents;

/** MoEngage has to start with the app itself, before any JavaScript. */
const withStartOnAndroid: ConfigPlugin<Settings> = (config, {appId, dataCenter}) =>
  withMainApplication(config, withFile => {
    const start = `    com.moengage.react.MoEInitializer.initializeDefaultInstance(
      applicationContext,
      com.moengage.core.MoEngage.Builder(this, "${appId}", com.moengage.core.DataCenter.DATA_CENTER_${dataCenter})
    )`;
    const {modResults: file} = withFile;
    file.contents = insert(file.contents, /super\.onCreate\(\)/, 'moengage-start', start);
    return withFile;
  });

const withStartOnIphone: ConfigPlugin<Settings> = (config, {appId, dataCenter}) =>
  withAppDelegate(config, withFile => {
    const center = dataCenter.padStart(2, '0');
    const start = `    MoEngageInitializer.sharedInstance().initializeDefaultSDKConfig(
      MoEngageSDKConfig(appId: "${appId}", dataCenter: .data_center_${center}),
      andLaunchOptions: launchOptions ?? [:])`;
    const {modResults: file} = withFile;
    const imports = 'import MoEngageSDK\nimport ReactNativeMoEngage';
    const imported = insert(file.contents, /^import React$/, 'moengage-import', imports);
    file.contents = insert(imported, /let delegate = ReactNativeDelegate/, 'moengage-start', start);
    return withFile;
  });

const removed = {'tools:node': 'remove'} as const;

const receivers = [
  {$: {'android:name': 'com.moengage.firebase.MoEFireBaseMessagingService', ...removed}},
  {
    $: {
      'android:name': 'expo.modules.notifications.service.ExpoFirebaseMessagingService',
      ...removed,
    },
  },
  {
    $: {'android:name': 'orvanta.pushreceiver.PushReceiver', 'android:exported': 'false' as const},
    'intent-filter': [{action: [{$: {'android:name': 'com.google.firebase.MESSAGING_EVENT'}}]}],
  },
];

/** An Android app has one receiver of pushes. Ours, in `modules/push-receiver`, serves both sides. */
const withOneReceiver: ConfigPlugin = config =>
  withAndroidManifest(config, withFile => {
    const {modResults: manifest} = withFile;
    AndroidConfig.Manifest.ensureToolsAvailable(manifest);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    const names = receivers.map(({$}) => $['android:name']);
    const others = (application.service ?? []).filter(({$}) => !names.includes($['android:name']));
    application.service = [...others, ...receivers];
    return withFile;
  });

const withMoEngage: ConfigPlugin<Settings> = (config, settings) =>
  withOneReceiver(withStartOnIphone(withStartOnAndroid(config, settings), settings));

export default withMoEngage;
