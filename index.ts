import {registerRootComponent} from 'expo';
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
