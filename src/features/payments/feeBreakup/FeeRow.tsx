/*
 * Draws an expandable row with a header, a divider and a body. Expandable holds the open state and
 * shares it through ExpandableContext, from which the chevron takes its direction.
 */
import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {DividerComponent, Expandable, ExpandableContext} from '@/ui/display';
import {Chevron} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

interface FeeRowProps {
  header: ReactNode;
  /** Shown below when the row is open. */
  children: ReactNode;
}

/**
 * The consumer must stay inside Expandable, whose context it reads. The caller's header comes
 * first in the Row, so the chevron stands after it.
 */
export const FeeRow = ({header, children}: FeeRowProps) => (
  <Expandable>
    <Expandable.Header>
      <Row spacing={8} style={styles.header}>
        {header}
        <ExpandableContext.Consumer>
          {({expanded}) => <Chevron isOpen={expanded} />}
        </ExpandableContext.Consumer>
      </Row>
    </Expandable.Header>
    <DividerComponent style={styles.divider} />
    <Expandable.Body style={styles.body}>{children}</Expandable.Body>
  </Expandable>
);

const styles = StyleSheet.create({
  header: {minHeight: 48},
  divider: {marginVertical: 0},
  body: {paddingHorizontal: 12, backgroundColor: OvColors.White},
});
