import {type ComponentProps} from 'react';
import {SelectionBar} from '@/kits/ads';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** What the seller has picked so far, and the way on. */
export const SelectedListingReviewCard = ({
  count,
  children,
}: ComponentProps<typeof SelectionBar>) => (
  <SelectionBar count={count}>
    <Row justify="space-between">
      <Text type={TextType.SUBHEAD} color={OvColors.Blue} fontWeight="bold">
        {count} Selected
      </Text>
      {children}
    </Row>
  </SelectionBar>
);
