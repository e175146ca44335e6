import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {View, type ViewProps} from 'react-native';
import {footHeight} from '../layout/footHeight';

/** Stays below the content of its page. */
export function PageFooter(props: ViewProps) {
  const isFocused = useIsFocused();
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isFocused) return;
    footHeight.setState({height});
    return () => footHeight.setState({height: 0});
  }, [isFocused, height]);
  return <View onLayout={({nativeEvent: {layout}}) => setHeight(layout.height)} {...props} />;
}
PageFooter.displayName = 'Page.Footer';
