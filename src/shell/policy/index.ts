export {askForAdvertisingId} from './askForAdvertisingId';
