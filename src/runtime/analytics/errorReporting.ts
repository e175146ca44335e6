import {Platform} from 'react-native';
import {crashReports, firebaseAnalytics} from '@/platform/firebase';
import {isRecord, type JsonRecord} from '@/runtime/util';

/** What a crash report says of device, seller and running update. */
export function setErrorReportingAttributes(attributes: Record<string, string>): void {
  crashReports.setAttributes(attributes);
  if (attributes.userId) crashReports.setUserId(attributes.userId);
}

/** An error that the app lived through, such as a screen that could not be drawn. */
export const reportCaughtError = (error: unknown): void =>
  crashReports.recordError(error instanceof Error ? error : new Error(String(error)));

interface ScreenChange {
  previousRouteName?: string;
  currentRouteName: string;
}

export async function errorReportingTrackScreenChange(change: ScreenChange): Promise<void> {
  const {previousRouteName, currentRouteName} = change;
  if (currentRouteName !== previousRouteName)
    await firebaseAnalytics.logScreenView(currentRouteName);
}

export const errorReportingTrackLoginEvent = () => firebaseAnalytics.logLogin(Platform.OS);
export const errorReportingTrackSignupEvent = () => firebaseAnalytics.logSignUp(Platform.OS);

/** Reports an event of the sign-up page. Its parameters are the property named like the event. */
export async function logEvent({
  event,
  properties,
}: {
  event: string;
  properties: JsonRecord;
}): Promise<void> {
  const client_id = await firebaseAnalytics.getAppInstanceId();
  const parameters = properties[event];
  firebaseAnalytics.logEvent(event, {client_id, ...(isRecord(parameters) ? parameters : {})});
}

/** Tells Firebase which installation the seller uses. */
export async function logUserProperty(): Promise<void> {
  await firebaseAnalytics.setUserProperties({
    client_id: await firebaseAnalytics.getAppInstanceId(),
  });
}
