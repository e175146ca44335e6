import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {CardLayout} from '@/ui/display';
import {Flex, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors, useTheme} from '@/ui/theme';

interface DetailsCardProps {
  title?: string;
  rows: Record<string, ReactNode>;
}

/** What there is to know, a row for each thing. */
export function DetailsCard({title, rows}: DetailsCardProps) {
  const [{theme}] = useTheme();
  return (
    <CardLayout style={styles.card}>
      {title && <Text type={TextType.SUBHEAD}>{title}</Text>}
      {Object.entries(rows).map(([key, value]) => (
        <Row key={key} align="stretch" style={styles.row}>
          <Flex>
            <Text fontWeight="300" color={title ? OvColors.Black : theme.core.secondary}>
              {key}
            </Text>
          </Flex>
          <View style={styles.rule} />
          <Flex>
            <Text selectable type={TextType.SUBHEAD} fontWeight="300">
              {value || '-'}
            </Text>
          </Flex>
        </Row>
      ))}
    </CardLayout>
  );
}

const styles = StyleSheet.create({
  card: {gap: 12},
  row: {minHeight: 24},
  rule: {width: 1, marginRight: 24, backgroundColor: OvColors.Meadow},
});
