import {useRef, useState} from 'react';
import {serverWords, useLoad} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {fetchPreferences, savePreference, type UserPreference} from './requests';
import {targets, tracker} from './targets';

export function useNotificationSettings() {
  const preferences = useLoad(fetchPreferences);
  /** What the seller has set while the server doesn't know it yet, by the names of the switches. */
  const [waiting, setWaiting] = useState<Record<string, UserPreference | undefined>>({});

  const save = async (preference: UserPreference) => {
    const {data, error} = await savePreference(preference);
    if (error) {
      snackbar.show({
        text: serverWords(error, 'Something went wrong! Please try again later'),
        error,
      });
    } else if (data.preferences) {
      preferences.setData(data);
    }
  };

  // One after the other: each answer brings the whole list, and the last one stays.
  const saved = useRef(Promise.resolve());
  const change = (preference: UserPreference, isOn: boolean) => {
    const changed = {...preference, data_value: {value: String(isOn)}};
    const name = preference.display_name;
    setWaiting(all => ({...all, [name]: changed}));
    saved.current = saved.current.then(async () => {
      await save(changed);
      setWaiting(all => (all[name] === changed ? {...all, [name]: undefined} : all));
    });
    tracker.target(targets.PREFERENCE_UPDATE, preference.analytics_label).change();
  };

  const held = preferences.data?.preferences ?? [];
  const switches = held
    .filter(({data_type}) => data_type === 'BOOLEAN')
    .map(preference => {
      const changed = waiting[preference.display_name];
      return {
        preference,
        isOn: (changed ?? preference).data_value?.value === 'true',
        isBusy: !!changed,
      };
    });
  return [{preferences, switches}, {change}] as const;
}
