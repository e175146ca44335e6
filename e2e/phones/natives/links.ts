import {type RunningApp} from '../RunningApp';
import {type Modules} from './modules';

/** By which the app is opened, and by which it opens others. */
export function links({phone, start}: RunningApp): Modules {
  const show = async (address: string) => void phone.shownElsewhere.push(address);
  const links = {
    getInitialURL: async () => start.link ?? null,
    openURL: show,
    // Of apps that ours does not name when it is installed, phones say nothing.
    canOpenURL: async (address: string) => /^https?:/.test(address),
  };
  return {
    IntentAndroid: links,
    LinkingManager: links,
    ExpoWebBrowser: {
      getCustomTabsSupportingBrowsersAsync: async () => ({browserPackages: ['browser']}),
      openBrowserAsync: show,
    },
  };
}
