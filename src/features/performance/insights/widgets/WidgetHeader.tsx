/*
 * Draws a widget's title in capitals with its label at the other end of the row.
 */
import {StyleSheet} from 'react-native';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type InsightWidget} from '../requests';

/**
 * The title decides: without one, a label is not shown either.
 */
export const WidgetHeader = ({title, label}: Pick<InsightWidget, 'title' | 'label'>) =>
  title ? (
    <Row justify="space-between" spacing={8} style={styles.header}>
      <Text role="heading" style={styles.title}>
        {title.toUpperCase()}
      </Text>
      <Text type={TextType.CAPTION} color={OvColors.BlackLight}>
        {label}
      </Text>
    </Row>
  ) : null;

const styles = StyleSheet.create({
  header: {paddingHorizontal: 12, paddingTop: 12},
  title: {flexShrink: 1},
});
