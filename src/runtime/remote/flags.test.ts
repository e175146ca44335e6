import axios, {type InternalAxiosRequestConfig} from 'axios';
import {resetAllUserStores} from '@/runtime/storage';
import {defaultDCSConfig, flagStore, getDCSConfig} from '@/runtime/stores';
import {updateDCSConfig} from '.';

const serverSays = (flags: Record<string, boolean>, meanwhile = () => {}) => {
  axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    meanwhile();
    const feature_configurations = Object.entries(flags).map(([feature_name, status]) => ({
      feature_name,
      status,
    }));
    return {status: 200, statusText: '', headers: {}, config, data: {feature_configurations}};
  };
};

test('flags follow the server, and fall to their default where it leaves them out', async () => {
  serverSays({enableRewardMobile: true, enableBottomNavigation: false, brandNew: true});
  await updateDCSConfig();
  expect(getDCSConfig()).toMatchObject({
    enableRewardMobile: true,
    enableBottomNavigation: false,
    brandNew: true,
  });

  serverSays({});
  await updateDCSConfig();
  expect(getDCSConfig()).toEqual({...defaultDCSConfig, brandNew: true});
});

test('an answer that comes after a logout changes nothing', async () => {
  serverSays({enableRewardMobile: true}, resetAllUserStores);
  await updateDCSConfig();
  expect(getDCSConfig()).toEqual(defaultDCSConfig);
});

test('an unchanged answer redraws nothing', async () => {
  serverSays({enableMixpanel: true});
  await updateDCSConfig();
  const redraw = jest.fn();
  flagStore.subscribe(redraw);
  await updateDCSConfig();
  expect(redraw).not.toHaveBeenCalled();
});
