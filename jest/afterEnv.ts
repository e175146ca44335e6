import 'react-native-gesture-handler/jestSetup';
import {cleanupAsync, configure} from '@testing-library/react-native/pure';
import {Dimensions, Platform} from 'react-native';
import {setUpTests} from 'react-native-reanimated';
import {expectRoomForTexts, loadPhoneLayout} from './phoneLayout';

setUpTests();

if (Platform.OS !== 'web') {
  // A narrow one, with letters twice as large. React Native's own for tests is wider than any.
  const phone = {width: 360, height: 780, scale: 3, fontScale: 2};
  Dimensions.set({window: phone, screen: phone});
  beforeAll(loadPhoneLayout);
  afterEach(expectRoomForTexts);
}
// Before the library's own, which first lets time pass: a late answer would still change the screen.
afterEach(cleanupAsync);

// A busy machine is slow, not wrong.
jest.setTimeout(60_000);
configure({asyncUtilTimeout: 20_000});
