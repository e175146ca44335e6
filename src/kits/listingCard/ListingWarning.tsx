import {LISTING_STATUS} from '@/kits/listings';
import {createPressableIcon, ErrorIcon} from '@/ui/icons';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const ArchiveIcon = createPressableIcon('ArchiveIcon', 'Archive', {
  path: 'M20.54 5.23l-1.39-1.68C18.88 3.21 18.47 3 18 3H6c-.47 0-.88.21-1.16.55L3.46 5.23C3.17 5.57 3 6.02 3 6.5V19c0 1.1.9 2 2 2h14c1.1 0 2-.9 2-2V6.5c0-.48-.17-.93-.46-1.27zM12 17.5L6.5 12H10v-2h4v2h3.5L12 17.5zM5.12 5l.81-1h12l.94 1H5.12z',
  fill: ({color, theme}) => color || theme.core.white,
});

interface ListingWarningProps {
  warnings: string[];
  status?: string | null;
}

/** What the seller should know about a listing that is not on sale. */
export function ListingWarning({warnings, status}: ListingWarningProps) {
  const Icon = status === LISTING_STATUS.ARCHIVED ? ArchiveIcon : ErrorIcon;
  const color =
    status === LISTING_STATUS.INACTIVATED_BY_ORVANTA ? OvColors.CoralDark : OvColors.Gray4;
  return warnings.map((warning, index) => (
    <Row key={index} spacing={8}>
      <Icon color={color} />
      <Flex>
        <Text color={OvColors.Black}>{warning}</Text>
      </Flex>
    </Row>
  ));
}
