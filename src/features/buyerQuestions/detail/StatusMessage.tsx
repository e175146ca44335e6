import {type BuyerQnsStatus} from '@/kits/buyerQuestions';
import {CheckIcon, createIcon, ErrorIcon} from '@/ui/icons';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const WatchLaterIcon = createIcon('WatchLaterIcon', {
  path: 'M12 2C6.5 2 2 6.5 2 12s4.5 10 10 10 10-4.5 10-10S17.5 2 12 2zm4.2 14.2L11 13V7h1.5v5.2l4.5 2.7-.8 1.3z',
  fill: ({color}) => color || OvColors.Gray4,
});

const icons = {
  APPROVED: <CheckIcon color={OvColors.Green5} />,
  REJECTED: <ErrorIcon color={OvColors.CoralDark} />,
  IN_REVIEW: <WatchLaterIcon />,
  ASSIGNED: null,
  BOOKMARK: null,
};

interface StatusMessageProps {
  status: BuyerQnsStatus;
  message: string;
}

/** How far the answer has come. */
export const StatusMessage = ({status, message}: StatusMessageProps) =>
  message ? (
    <Row spacing={8}>
      {icons[status]}
      <Flex>
        <Text fontWeight="bold">{message}</Text>
      </Flex>
    </Row>
  ) : null;
