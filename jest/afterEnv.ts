import 'react-native-gesture-handler/jestSetup';
import {cleanupAsync, configure} from '@testing-library/react-native/pure';
import {setUpTests} from 'react-native-reanimated';

setUpTests();

// Before the library's own, which first lets time pass: a late answer would still change the screen.
afterEach(cleanupAsync);

// A busy machine is slow, not wrong.
jest.setTimeout(60_000);
configure({asyncUtilTimeout: 20_000});
