import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

interface WidgetBodyProps {
  /** The link at the end, which has its own distance to the next widget. */
  showMoreCta?: string;
  children?: ReactNode;
}

export const WidgetBody = ({showMoreCta, children}: WidgetBodyProps) => (
  <View style={!showMoreCta && styles.withoutLink}>{children}</View>
);

const styles = StyleSheet.create({withoutLink: {paddingBottom: 10}});
