import {WithPress} from '../layout/WithPress';
import {Text} from './Text';

export const PressableText = WithPress(Text);
