import {moEngage} from '@/platform/moengage';
import {getDCSConfig, getDeviceDetails} from '@/runtime/stores';
import {ask} from '@/ui/overlays';
import {ftueStorage} from '@/ui/tutorial';
import {PolicyDrawer} from './PolicyDrawer';
import {fetchPolicyContentLink} from './requests';

const ANSWERED = 'GOOGLE_AD_ID_UPDATE';

/**
 * Asks sellers on Android whether campaigns may use the phone's advertising id: at each start, until
 * they have pressed one of the buttons.
 */
export async function askForAdvertisingId(): Promise<void> {
  if (getDeviceDetails().osType !== 'android' || !getDCSConfig().enableAdIdPolicyDrawer) return;
  if (!(await ftueStorage.isFTUE(ANSWERED))) return;
  const {data} = await fetchPolicyContentLink();
  const address = data?.[0]?.value;
  if (!address) return;

  const isAccepted = await ask<boolean>(answer => (
    <PolicyDrawer address={address} onAnswer={answer} />
  ));
  if (isAccepted === undefined) return;
  void ftueStorage.completeFTUE(ANSWERED);
  if (isAccepted) moEngage.setAdvertisingIdTracking(true);
}
