import {createHash} from 'node:crypto';
import appConfig from '../../../app.config';
import {Refusal} from '../../api';
import {type Area} from '../../area';
import {registerInstallation} from '../../sessions';

const {PLATFORM_KEY_ANDROID, PLATFORM_KEY_IOS} = appConfig.extra as Record<string, string>;

/** An installation proves that it is the app by signing its call with the platform's key. */
export const registration: Area = {
  publicRoutes: {
    'POST /register'({market, headers, text}) {
      const key = headers.x_app_os_type === 'ios' ? PLATFORM_KEY_IOS : PLATFORM_KEY_ANDROID;
      const signed = [key, text, headers.x_device_id].join('|');
      if (headers.x_checksum !== createHash('sha1').update(signed).digest('hex')) {
        throw new Refusal(403, {message: 'Checksum does not match', code: 'INVALID_CHECKSUM'});
      }
      return {token: registerInstallation(market), session_updated: false, session_id: ''};
    },
  },
};
