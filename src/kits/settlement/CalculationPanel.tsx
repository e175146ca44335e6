import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Expandable} from '@/ui/display';
import {Chevron} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface CalculationPanelProps {
  expanded: boolean;
  onExpand: () => void;
  /** What the header says while the panel is closed, and while it is open. */
  expandTitle?: string;
  collapsedTitle?: string;
  children: ReactNode;
}

/** A calculation under a header that opens and closes it. */
export const CalculationPanel = ({
  expanded,
  onExpand,
  expandTitle = 'DETAILED CALCULATION',
  collapsedTitle = expandTitle,
  children,
}: CalculationPanelProps) => (
  <Expandable shouldExpand={expanded} onExpand={onExpand}>
    <Expandable.Header>
      <Row style={styles.header}>
        <Chevron isOpen={expanded} color={OvColors.Blue} />
        <Text color={OvColors.Blue} fontWeight="700">
          {expanded ? collapsedTitle : expandTitle}
        </Text>
      </Row>
    </Expandable.Header>
    <Expandable.Body>{children}</Expandable.Body>
  </Expandable>
);

const styles = StyleSheet.create({header: {minHeight: 44}});
