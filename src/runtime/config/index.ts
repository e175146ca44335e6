export {devAppConfig, getDefaultAppConfig, zepAppConfig, type AppConfig} from './appConfig';
export {__DEV__, __PRODUCTION__, envConfig} from './edition';
