import 'react-native-gesture-handler/jestSetup';
import {configure} from '@testing-library/react-native';
import {setUpTests} from 'react-native-reanimated';

setUpTests();
configure({asyncUtilTimeout: 3000});
