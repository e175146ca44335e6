import {registerRootComponent} from 'expo';
// A module runs when something in it is first used. These act by themselves, so they run at once.
import '@/runtime/boot/background';
import '@/runtime/net/requestCache';
import '@/runtime/push/useNotificationHook';
import '@/runtime/session/logout';
import {keepSplash} from '@/platform/splash';
import {setMoEngageClickListeners} from '@/runtime/push';
import {setAppConfigInStorage} from '@/runtime/stores';
import {App} from '@/root/App';
import {loadFirstScreen} from '@/root/firstScreen';

keepSplash();
setAppConfigInStorage();
setMoEngageClickListeners();
loadFirstScreen();
registerRootComponent(App);
