import {fireEvent, render, screen} from '@testing-library/react-native';
import {devAppConfig, zepAppConfig} from '@/runtime/config';
import {getDeviceConfig, setDeviceConfigStore} from '@/runtime/stores';
import {Phone} from '@test/Phone';
import {DebugMenuContent} from './DebugMenuContent';

test('a developer chooses the API of the next start', () => {
  setDeviceConfigStore(devAppConfig);
  render(<DebugMenuContent onClose={() => {}} />, {wrapper: Phone});

  fireEvent.press(screen.getByText('custom'));
  fireEvent.changeText(screen.getByPlaceholderText('Address'), 'http://10.0.0.7');
  fireEvent.press(screen.getByText('v18'));
  expect(getDeviceConfig()).toEqual(devAppConfig);
  fireEvent.press(screen.getByText('Apply'));
  expect(getDeviceConfig()).toEqual({
    ...devAppConfig,
    selectedMapiEndPoint: 'custom',
    selectedMapiVersion: 'v18',
    selectedMapiCustomEndPoint: 'http://10.0.0.7',
  });

  fireEvent.press(screen.getByText('zep'));
  fireEvent.press(screen.getByText('Apply'));
  expect(getDeviceConfig()).toEqual({...zepAppConfig, selectedMapiVersion: 'v18'});
});
