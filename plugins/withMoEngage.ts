import {
  CodeGenerator,
  type ConfigPlugin,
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

/**
 * MoEngage has to start with the app itself, before any JavaScript. It draws no campaign until it is
 * told the icon, which `expo-notifications` adds to the project.
 */
const withStartOnAndroid: ConfigPlugin<Settings> = (config, {appId, dataCenter}) =>
  withMainApplication(config, withFile => {
    const start = `    com.moengage.react.MoEInitializer.initializeDefaultInstance(
      applicationContext,
      com.moengage.core.MoEngage.Builder(this, "${appId}", com.moengage.core.DataCenter.DATA_CENTER_${dataCenter})
        .configureNotificationMetaData(
          com.moengage.core.config.NotificationConfig(
            R.drawable.notification_icon,
            R.drawable.notification_icon,
            R.color.notification_icon_color,
            false, // A new campaign takes the place of the last one.
            true, // The way back from its page leads into the app.
            false // No large icon.
          )
        )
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

const withMoEngage: ConfigPlugin<Settings> = (config, settings) =>
  withStartOnIphone(withStartOnAndroid(config, settings), settings);

export default withMoEngage;
