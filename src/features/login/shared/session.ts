import {postForm} from '@/runtime/net';
import {type LoginPayload, useUserService} from '@/runtime/session';
import {getDeviceDetails, type SellerProfile} from '@/runtime/stores';
import {snackbar} from '@/ui/overlays';

interface NewSession {
  seller: SellerProfile;
  account_id: string;
  session_id: string;
  features?: {feature_configurations?: LoginPayload['featureConfiguration']} | null;
}

/** Turns an accepted password into a session. Only some accounts need the `otp`. */
export function postOtp({token, otp}: {token: string; otp?: string}) {
  const {
    macAddress = '',
    manufacturer = '',
    model = '',
    osType = '',
    osVersion = '',
  } = getDeviceDetails();
  return postForm<NewSession>(
    '/user/validate/otp',
    {
      ...(otp && {otp}),
      token,
      mac_address: macAddress,
      manufacturer,
      model,
      os_name: osType,
      os_version: osVersion,
    },
    // The token is good for one session.
    {changes: 'nothing if sent twice', headers: {X_SCREEN_NAME: 'Login'}},
  );
}

/** Hands a new session to the app, which then leaves the login. */
export function useStartSession() {
  const [, {login}] = useUserService();
  return ({seller, account_id, session_id, features}: Partial<NewSession>) => {
    if (seller?.seller_id && account_id && session_id) {
      login({
        seller,
        accountID: account_id,
        sessionID: session_id,
        featureConfiguration: features?.feature_configurations,
      });
    } else {
      snackbar.show({text: 'Unable to Login. Please try again later.', error: null});
    }
  };
}
