import {Text} from 'react-native';
import {type WebViewProps} from '../WebView';

/** Shows what it was given in place of the page. */
export const WebView = ({source}: WebViewProps) => (
  <Text>{'uri' in source ? source.uri : source.html}</Text>
);
