import appConfig from '../../../app.config';
import {type BuildValues} from '../buildValues';

export const buildValues = appConfig.extra as BuildValues;
