import {slopFor} from '../layout/Touchable';
import {WithPress} from '../layout/WithPress';
import {Text} from './Text';

/** The height of most texts. */
const LINE = 20;

export const PressableText = WithPress(Text, () => ({hitSlop: slopFor(LINE)}));
