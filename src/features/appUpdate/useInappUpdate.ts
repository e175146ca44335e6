/*
 * Each time the app becomes active, this looks for a newer version and then asks the back-end
 * whether taking it is mandatory. Where updates run in the app, the answer either starts one at
 * once or brings up an offer; elsewhere the outcome is only written to appUpdateStore. A separate
 * subscription turns update events into snackbars.
 */
import {useEffect, useEffectEvent} from 'react';
import {
  installUpdate,
  onUpdateEvent,
  updateApp,
  type UpdateEvent,
  updatesInApp,
} from '@/platform/appUpdate';
import {openIndianStorePage} from '@/runtime/links';
import {useRequest} from '@/runtime/net';
import {appUpdateStore} from '@/runtime/stores';
import {useAppState} from '@/runtime/util';
import {snackbar, type SnackbarData} from '@/ui/overlays';
import {findNewerVersion} from './findNewerVersion';
import {isUpdateMandatory} from './requests';

const messages: Record<UpdateEvent, SnackbarData> = {
  update_downloaded: {
    text: 'Update downloaded',
    variant: 'positive',
    dismissable: true,
    isAppWide: true,
    action: {title: 'INSTALL', onPress: installUpdate},
  },
  go_to_playstore: {text: 'Update the app to proceed further'},
  update_failed: {text: 'Update failed. Please update from playstore', error: null},
  update_success: {text: 'Update successful', variant: 'positive'},
};

/**
 * For these events the store page opens as well as the message.
 */
const leadsToStore: readonly UpdateEvent[] = ['go_to_playstore', 'update_failed'];

const offer: SnackbarData = {
  text: 'An update is available on the app. Please click to start download',
  dismissable: true,
  isAppWide: true,
  action: {title: 'Update', onPress: () => updateApp(false)},
};

/** Looks for a newer version of the app whenever it comes to the foreground. */
export function useInappUpdate(): void {
  const appState = useAppState();
  const [, {fetch: askWhetherMandatory}] = useRequest(isUpdateMandatory);

  // An effect event sees the latest render's values without being a dependency, so the effect
  // below reruns on a change of app state alone.
  const check = useEffectEvent(async () => {
    const version = await findNewerVersion();
    if (!version) return;
    // Written before the back-end is asked, so the flag stands even if that request brings no
    // data. With in-app updates it waits, because a mandatory one goes straight to updateApp.
    if (!updatesInApp) appUpdateStore.setState({isUpdateAvailable: true});

    const {data} = await askWhetherMandatory(version);
    if (!data) return;
    // The reply's member is typed unknown, so only a real true forces the update; "true" or 1
    // would not.
    const isMandatory = data.is_immediate === true;
    if (updatesInApp) {
      if (isMandatory) return updateApp(true);
      appUpdateStore.setState({isUpdateAvailable: true});
      snackbar.show(offer);
    } else if (isMandatory) {
      appUpdateStore.setState({isMandatory});
    }
  });
  useEffect(() => {
    if (appState === 'active') void check();
  }, [appState]);

  const tell = useEffectEvent((event: UpdateEvent) => {
    snackbar.show(messages[event]);
    if (leadsToStore.includes(event)) openIndianStorePage();
  });
  // What onUpdateEvent returns becomes the effect's cleanup, and the empty list keeps it to one
  // subscription per mount.
  useEffect(() => onUpdateEvent(event => tell(event)), []);
}
