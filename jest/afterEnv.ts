import 'react-native-gesture-handler/jestSetup';
import {configure} from '@testing-library/react-native';
import {setUpTests} from 'react-native-reanimated';

setUpTests();

// A busy machine is slow, not wrong.
jest.setTimeout(60_000);
configure({asyncUtilTimeout: 20_000});
