import {registerRootComponent} from 'expo';
import {InteractionManager, Platform} from 'react-native';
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

// By itself a browser adds rows to a list only once it is idle: two seconds after the last scroll. Until
// then the list would seem to end where the finger has got to.
if (Platform.OS === 'web') InteractionManager.setDeadline(10);

keepSplash();
setAppConfigInStorage();
setMoEngageClickListeners();
loadFirstScreen();
registerRootComponent(App);
