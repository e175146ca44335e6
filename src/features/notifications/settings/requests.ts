import {dataOf, MakeRequest} from '@/runtime/net';

/** The back-end wants the whole record back, with more fields than these. */
export interface UserPreference {
  display_name: string;
  label: string;
  data_type: string;
  data_value?: {value?: string | null} | null;
  analytics_label: string;
}

interface Preferences {
  preferences?: UserPreference[] | null;
}

export const fetchPreferences = () => MakeRequest<Preferences>({path: 'user/preferences'});

export const savePreference = (preference: UserPreference) =>
  MakeRequest<Preferences>({
    method: 'post',
    changes: 'notifications',
    path: 'user/preferences',
    body: {preferences: [preference]},
    async isDone() {
      const {preferences} = dataOf(await fetchPreferences());
      const held = preferences?.find(({display_name}) => display_name === preference.display_name);
      return held?.data_value?.value === preference.data_value?.value && {preferences};
    },
  });
