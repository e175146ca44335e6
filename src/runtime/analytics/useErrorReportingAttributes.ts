import {useEffect} from 'react';
import {runningBundleUpdate} from '@/platform/bundleUpdate';
import {useStore} from '@/runtime/storage';
import {getDeviceDetails, sellerStore} from '@/runtime/stores';
import {setErrorReportingAttributes} from './errorReporting';

async function setUpdateAttributes(): Promise<void> {
  const update = await runningBundleUpdate();
  if (!update) return;
  setErrorReportingAttributes({
    codepushLabel: update.label,
    codepushAppVersion: update.appVersion,
    codepushIsPending: String(update.isPending),
    codepushIsFailedInstall: String(update.failedInstall),
    codepushIsFirstRun: String(update.isFirstRun),
  });
}

/** Keeps crash reports in step with who is logged in. */
export function useErrorReportingAttributes(): void {
  const sellerId = useStore(sellerStore, ({sellerData}) => sellerData?.seller_id) || '-';

  useEffect(() => {
    const deviceId = getDeviceDetails().hashedDeviceId ?? '-';
    setErrorReportingAttributes({deviceId, sellerId, userId: sellerId});
    setUpdateAttributes().catch(() => {}); // the report then lacks the update
  }, [sellerId]);
}
