import {useState} from 'react';
import {View, type ViewProps} from 'react-native';
import {useFoot} from '../layout/foot';

/** Stays below the content of its page. */
export function PageFooter(props: ViewProps) {
  const [height, setHeight] = useState(0);
  useFoot(height);
  return <View onLayout={({nativeEvent: {layout}}) => setHeight(layout.height)} {...props} />;
}
PageFooter.displayName = 'Page.Footer';
