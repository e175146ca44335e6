import {SelectionBar} from '@/kits/ads';
import {Button} from '@/ui/buttons';
import {ChevronRightIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TickIcon} from '../shared/icons';

interface SelectedListingReviewCardProps {
  count: number;
  onReview?: () => void;
  onConfirm?: () => void;
  loading?: boolean;
  disabled?: boolean;
}

/** What the seller has picked so far, and the way on. */
export const SelectedListingReviewCard = ({
  count,
  onReview,
  onConfirm,
  loading,
  disabled,
}: SelectedListingReviewCardProps) => (
  <SelectionBar count={count}>
    <Row justify="space-between">
      <Text type={TextType.SUBHEAD} color={OvColors.Blue} fontWeight="bold">
        {count} Selected
      </Text>
      {onReview && (
        <Button RightIcon={<ChevronRightIcon color={OvColors.White} />} onPress={onReview}>
          REVIEW
        </Button>
      )}
      {onConfirm && (
        <Button loading={loading} disabled={disabled} LeftIcon={<TickIcon />} onPress={onConfirm}>
          CONFIRM
        </Button>
      )}
    </Row>
  </SelectionBar>
);
