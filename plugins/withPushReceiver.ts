import {AndroidConfig, type ConfigPlugin, withAndroidManifest} from 'expo/config-plugins';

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

/**
 * An Android app has one receiver of pushes: ours, in `modules/push-receiver`. Without it that of
 * MoEngage takes them all, also in a build that does not use MoEngage.
 */
const withPushReceiver: ConfigPlugin = config =>
  withAndroidManifest(config, withFile => {
    const {modResults: manifest} = withFile;
    AndroidConfig.Manifest.ensureToolsAvailable(manifest);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    const names = receivers.map(({$}) => $['android:name']);
    const others = (application.service ?? []).filter(({$}) => !names.includes($['android:name']));
    application.service = [...others, ...receivers];
    return withFile;
  });

export default withPushReceiver;
