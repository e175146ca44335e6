import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ActionPill} from '@/kits/listingCard';
import {CardHeader, DividerComponent, OrderCardLayout} from '@/ui/display';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface DetailCardProps {
  title?: string | null;
  /** Where the seller can change what the card shows. */
  onEdit?: () => void;
  children?: ReactNode;
}

/** The usual frame of a part of the page: its title, a line, and what it is about. */
export const DetailCard = ({title, onEdit, children}: DetailCardProps) => (
  <OrderCardLayout>
    <CardHeader>
      <Row justify="space-between" spacing={8}>
        <Flex>
          <Text role="heading" color={OvColors.Black} fontWeight="bold">
            {title}
          </Text>
        </Flex>
        {onEdit && (
          <ActionPill accessibilityLabel={`Edit ${title ?? ''}`} hitSlop={6} onPress={onEdit}>
            EDIT
          </ActionPill>
        )}
      </Row>
    </CardHeader>
    {children && <DividerComponent style={styles.line} />}
    {children}
  </OrderCardLayout>
);

const styles = StyleSheet.create({line: {marginTop: 0}});
