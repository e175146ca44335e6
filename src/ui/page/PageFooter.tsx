import {View, type ViewProps} from 'react-native';
import {useRoomAtEnd} from '../layout/lowerEdge';
import {useKeyboardShown} from '../layout/useDimensions';

/** Stays below the content of its page, above what lies over the lower edge or above the keyboard. */
export function PageFooter({style, ...rest}: ViewProps) {
  const raised = useRoomAtEnd(style);
  return <View {...rest} style={useKeyboardShown() ? style : raised} />;
}
PageFooter.displayName = 'Page.Footer';
