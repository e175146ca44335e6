import 'react-native-gesture-handler/jestSetup';
import {cleanupAsync, configure} from '@testing-library/react-native/pure';
import {Platform} from 'react-native';
import {setUpTests} from 'react-native-reanimated';
import {loadPhoneLayout, textsWithoutRoom} from './phoneLayout';

setUpTests();

const isPhone = Platform.OS !== 'web';
if (isPhone) beforeAll(loadPhoneLayout);

afterEach(async () => {
  // Journeys run in a browser, which finds room where a phone has none.
  const unseen = isPhone ? textsWithoutRoom() : [];
  // Before the library's own, which first lets time pass: a late answer would still change the screen.
  await cleanupAsync();
  expect(unseen).toEqual([]);
});

// A busy machine is slow, not wrong.
jest.setTimeout(60_000);
configure({asyncUtilTimeout: 20_000});
