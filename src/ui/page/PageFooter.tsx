import {View, type ViewProps} from 'react-native';

/** Stays below the content of its page. */
export const PageFooter = (props: ViewProps) => <View {...props} />;
PageFooter.displayName = 'Page.Footer';
