import {sha1} from '@/platform/digests';
import {envConfig} from '@/runtime/config';
import {getSessionNumber} from '@/runtime/storage';
import {collectDeviceDetails, setUserHeaders} from '@/runtime/stores';
import {type APIClient} from './request';

interface Registration {
  token?: string;
  session_updated?: boolean;
  session_id?: string;
}

async function register(send: APIClient): Promise<Registration> {
  const {hashedDeviceId, osType} = await collectDeviceDetails();
  const key = osType === 'ios' ? envConfig.PLATFORM_KEY_IOS : envConfig.PLATFORM_KEY_ANDROID;
  // Sent as the very text that is signed.
  const body = JSON.stringify({timestamp: Math.floor(Date.now() / 1000)});
  const reply = await send({
    method: 'post',
    changes: 'nothing if sent twice',
    path: 'register',
    body,
    headers: {
      'Content-Type': 'application/json',
      X_CHECKSUM: sha1([key, body, hashedDeviceId].join('|')),
    },
  });
  if (!reply.body) throw new Error('Registration without a reply');
  return reply.body as Registration;
}

/** Gets this installation a token. Rejects when the registration fails. */
export async function fetchAndSetToken(send: APIClient): Promise<void> {
  const session = getSessionNumber();
  const {token, session_updated, session_id} = await register(send);
  if (token) setUserHeaders({X_TOKEN: token});
  // Whoever logged in or out meanwhile keeps the session they have now.
  if (session_updated && getSessionNumber() === session) setUserHeaders({session_id});
}
