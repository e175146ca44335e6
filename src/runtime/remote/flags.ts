import {createContext, useContext} from 'react';
import deepEqual from 'fast-deep-equal';
import {MakeRequest} from '@/runtime/net';
import {getSessionNumber, useStore} from '@/runtime/storage';
import {
  chosenNavigationMode,
  DCSFeaturesToFetch,
  defaultDCSConfig,
  flagStore,
  getDCSConfig,
  type DCSConfig,
} from '@/runtime/stores';

interface FlagReply {
  feature_configurations?: {feature_name: string; status: boolean}[];
}

const fetchDCSConfig = () =>
  MakeRequest<FlagReply>({
    path: '/user/configuration/features_config',
    params: {features: DCSFeaturesToFetch.join(',')},
  });

/** Asks for this seller's flags. One that the server leaves out falls back to its default. */
export async function updateDCSConfig(): Promise<void> {
  const session = getSessionNumber();
  const {data} = await fetchDCSConfig();
  if (!data?.feature_configurations || getSessionNumber() !== session) return;

  const keys: DCSConfig = {...getDCSConfig(), ...defaultDCSConfig};
  for (const {feature_name, status} of data.feature_configurations) keys[feature_name] = status;
  if (!deepEqual(keys, getDCSConfig())) flagStore.setState({keys});
}

/** The feature flags; the screen follows their changes. */
export const useDCSConfig = (): DCSConfig => useStore(flagStore, ({keys}) => keys);

/** Around a part of a screen: draws it in one look, whatever the seller's flag says. */
export const NavigationLook = createContext<boolean | undefined>(undefined);

/** True for the look and navigation with tabs at the bottom, false for those with a drawer. */
export function useHasBottomTabs(): boolean {
  const flag = useStore(flagStore, ({keys}) => keys.enableBottomNavigation ?? true);
  return useContext(NavigationLook) ?? chosenNavigationMode ?? flag;
}
