import {useIsFocused} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import {restartIntoWaitingUpdate} from '@/platform/bundleUpdate';
import {flagStore} from '@/runtime/stores';
import {useInstantApplyBundle} from './useInstantApplyBundle';

jest.mock('@react-navigation/native', () => ({useIsFocused: jest.fn()}));
jest.mock('@/platform/bundleUpdate', () => ({restartIntoWaitingUpdate: jest.fn()}));

test('the app restarts when the flag asks for it, but not under another screen', () => {
  jest.mocked(useIsFocused).mockReturnValue(false);
  const {rerender} = renderHook(useInstantApplyBundle);
  act(() => flagStore.setState(({keys}) => ({keys: {...keys, enableInstantBundleUpdate: true}})));
  expect(restartIntoWaitingUpdate).not.toHaveBeenCalled();

  jest.mocked(useIsFocused).mockReturnValue(true);
  rerender(undefined);
  expect(restartIntoWaitingUpdate).toHaveBeenCalledTimes(1);
});
