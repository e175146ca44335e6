import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {CardLayout, DottedDivider} from '@/ui/display';
import {ChevronRight} from '@/ui/icons';
import {Flex, PressableRow} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type OrderStatusRow} from './requests';

interface SummaryCardProps {
  rows: OrderStatusRow[];
  /** Called for those rows only that the server calls clickable. */
  onPress: (row: OrderStatusRow) => void;
}

/** How many orders stand at one stage, and in which parts of it. */
export const SummaryCard = ({rows, onPress}: SummaryCardProps) => (
  <CardLayout>
    {rows.map((row, index) => {
      const isHeadline = index === 0;
      const {title, description, count, clickable} = row;
      return (
        <Fragment key={row.key ?? index}>
          <PressableRow
            spacing={8}
            style={[styles.row, !isHeadline && styles.part]}
            onPress={clickable ? () => onPress(row) : undefined}>
            <Flex>
              <Text
                color={isHeadline ? OvColors.Black : undefined}
                fontWeight={isHeadline ? 'bold' : undefined}>
                {title}
              </Text>
              {description ? <Text type={TextType.CAPTION}>{description}</Text> : null}
            </Flex>
            <Text
              color={isHeadline ? OvColors.Black : OvColors.Gray5}
              fontWeight={isHeadline ? 'bold' : undefined}>
              {count}
            </Text>
            {clickable ? <ChevronRight size={16} color={OvColors.Gray5} /> : null}
          </PressableRow>
          {isHeadline && rows.length > 1 && <DottedDivider />}
        </Fragment>
      );
    })}
  </CardLayout>
);

const styles = StyleSheet.create({
  row: {minHeight: 44},
  part: {paddingLeft: 12},
});
