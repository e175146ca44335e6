export {
  devAppConfig,
  getDefaultAppConfig,
  releaseAppConfig,
  zepAppConfig,
  type AppConfig,
} from './appConfig';
export {__DEV__, __PRODUCTION__, __ZEP__, envConfig} from './edition';
