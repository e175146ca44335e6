import {type ISSUE_STATUS, StatusBadge} from '@/ui/display';
import {Row} from '@/ui/layout';

interface BadgesProps {
  /** One without a value is left out. */
  badges: {type: ISSUE_STATUS; value?: string | null}[];
}

/** What is to be seen of a shipment at once: how far it has come, how it is paid. */
export const Badges = ({badges}: BadgesProps) => (
  <Row justify="flex-start" wrap="wrap" spacing={8}>
    {badges.map(
      ({type, value}) =>
        value != null && (
          <StatusBadge key={type} type={type}>
            {value}
          </StatusBadge>
        ),
    )}
  </Row>
);
