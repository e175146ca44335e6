import {__DEV__, getDefaultAppConfig, type AppConfig} from '@/runtime/config';
import {getDeviceConfig} from '@/runtime/stores';

function endpointOf(choice: AppConfig, {mapiEndpoint}: AppConfig): string | undefined {
  const name = choice.selectedMapiEndPoint;
  if (name === 'custom') return choice.selectedMapiCustomEndPoint;
  return mapiEndpoint.find(endpoint => endpoint.name === name)?.value;
}

/** Address and version of the mobile API; only development builds follow the debug menu. */
export function getBaseURL(): string {
  const ofBuild = getDefaultAppConfig();
  const choice = __DEV__ ? getDeviceConfig() : ofBuild;
  const endpoint = endpointOf(choice, ofBuild);
  if (endpoint && choice.selectedMapiVersion) return `${endpoint}/${choice.selectedMapiVersion}`;
  return `${ofBuild.mapiEndpoint[0].value}/${ofBuild.mapiVersion[0]}`;
}
