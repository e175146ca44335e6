import {type ReactNode} from 'react';
import {type PageTracker} from '@/runtime/analytics';
import {deeplinkOpener} from '@/runtime/links';
import {type Optional} from '@/runtime/net';
import {DividerComponent} from '@/ui/display';
import {Column, Row} from '@/ui/layout';
import {LinkText, Text, TextType} from '@/ui/text';
import {PaymentCard} from './PaymentCard';
import {SettlementType} from './SettlementType';

interface TransactionHeadProps {
  title: ReactNode;
  /** What is known of it. */
  children: ReactNode;
  settlementType?: string | null;
  amount: string;
  /** Where the server leads on from it. */
  actions?: readonly (Optional<{action_text: string; action_link: string}> | null)[] | null;
  tracker: PageTracker;
}

/** What a transaction is, and what it comes to. */
export const TransactionHead = ({
  title,
  children,
  settlementType,
  amount,
  actions,
  tracker,
}: TransactionHeadProps) => (
  <PaymentCard>
    {title}
    <Row justify="space-between" align="flex-start" spacing={8}>
      <Column flex={1}>{children}</Column>
      <Column align="flex-end">
        <SettlementType>{settlementType}</SettlementType>
        <Text type={TextType.SUBTITLE}>{amount}</Text>
      </Column>
    </Row>
    <DividerComponent />
    {actions?.map((action, position) =>
      action?.action_text ? (
        <LinkText
          key={position}
          style={{alignSelf: 'flex-end', paddingVertical: 4}}
          onPress={() => {
            if (!action.action_link) return;
            tracker.target('ViewOrderDetails').click();
            void deeplinkOpener({deeplink: action.action_link});
          }}>
          {action.action_text}
        </LinkText>
      ) : null,
    )}
  </PaymentCard>
);
