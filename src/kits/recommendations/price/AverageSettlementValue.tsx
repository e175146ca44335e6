import {type PageTracker} from '@/runtime/analytics';
import {rupees} from '@/ui/format';
import {ask} from '@/ui/overlays';
import {PressableText, Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {AverageSettlementValueBottomSheet} from './AverageSettlementValueBottomSheet';
import {type AverageSettlement} from './requests.types';
import {usePriceRecoTracker} from './tracking';
import {priceRecoTargets} from './trackingNames';

const {OPENED, CLOSED} = priceRecoTargets.NEW_AVG_SETTLEMENT_BOTTOMSHEET;

interface AverageSettlementValueProps {
  /** Which of the figures stands for all of them. */
  figure?: 'settlement_value' | 'selling_price';
  pageTracker: PageTracker;
  averageSettlementData: AverageSettlement | null;
  isAcceptRecoDisabled?: boolean;
  onAcceptPress: () => void;
}

/** What the seller would receive on average; a press tells how it comes about. */
export function AverageSettlementValue({
  figure = 'settlement_value',
  pageTracker,
  averageSettlementData: settlement,
  isAcceptRecoDisabled,
  onAcceptPress,
}: AverageSettlementValueProps) {
  const trackEvent = usePriceRecoTracker(pageTracker);
  if (!settlement?.[figure]) return <Text>NA</Text>;

  const explain = async () => {
    const track = (event: string) =>
      trackEvent(
        event,
        'Avg Settlement Popover',
        'Seller hovered on avg settlement popover',
        'CLICK',
      );
    track(OPENED);
    const wanted = await ask<'apply'>(answer => (
      <AverageSettlementValueBottomSheet
        avgSettlement={settlement}
        isAcceptRecoDisabled={isAcceptRecoDisabled}
        onAcceptPress={() => answer('apply')}
      />
    ));
    track(CLOSED);
    // The sheet has closed by now: only one can be open, and applying may ask something itself.
    if (wanted) onAcceptPress();
  };
  return (
    <PressableText color={OvColors.Blue} fontWeight="700" onPress={() => void explain()}>
      {rupees(settlement[figure])}
    </PressableText>
  );
}
