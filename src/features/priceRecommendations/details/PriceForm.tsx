import {useState} from 'react';
import {
  AverageSettlementValue,
  priceRecoPageTracker,
  type PriceReco,
  useRecoListTracker,
  useSellerTier,
} from '@/kits/recommendations';
import {isKinnaboVertical, MarketPlaceChoice, PartnerContext} from '@/kits/settlement';
import {useLoadOnce} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {DottedDivider, Failure, TextLoader} from '@/ui/display';
import {rupees} from '@/ui/format';
import {Field, TextField} from '@/ui/inputs';
import {Column, Row, SecondTap} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type PriceEntry, useListingPriceEntry, useSettlementEntry} from './priceEntries';
import {fetchSettlement} from './requests';
import {getSettlementEntity} from './settlementEntity';
import {targets} from './targets';
import {mapSettlementDataToListingCommissionFormat} from './zoneCommissions';
import {ZonePanel} from './ZonePanel';

const SCREEN = 'Price Reco Details Screen';

interface PriceDetailsProps {
  recoData: PriceReco;
  onAccept: (price: number) => void;
  onReject: () => void;
}

/** The seller types a new price. */
export function NonXDPDetails(details: PriceDetailsProps) {
  const marketplace = useMarketplace(details.recoData);
  const entry = useListingPriceEntry(details.recoData);
  return <PriceForm {...details} {...marketplace} entry={entry} />;
}

/** The seller types what should reach the bank. */
export function XDPDetails(details: PriceDetailsProps) {
  const marketplace = useMarketplace(details.recoData);
  const entry = useSettlementEntry(details.recoData, marketplace.partnerContext);
  return <PriceForm {...details} {...marketplace} entry={entry} />;
}

/** Where the sale is made. Only products of the main marketplace are sold on both. */
function useMarketplace({enriched_attributes}: PriceReco) {
  const hasChoice = !isKinnaboVertical(enriched_attributes?.vertical);
  const [partnerContext, setPartnerContext] = useState<PartnerContext>(
    hasChoice ? PartnerContext.ORVANTA : PartnerContext.KINNABO,
  );
  return {hasChoice, partnerContext, setPartnerContext};
}

interface PriceFormProps extends PriceDetailsProps, ReturnType<typeof useMarketplace> {
  entry: PriceEntry;
}

function PriceForm({
  recoData,
  entry: {label, target, input, result, price, canAccept, range, awaitsRange, hasFailed, askAgain},
  hasChoice,
  partnerContext,
  setPartnerContext,
  onAccept,
  onReject,
}: PriceFormProps) {
  const track = useRecoListTracker();
  const tier = useSellerTier();
  const [isExpanded, setExpanded] = useState(false);
  const entity = getSettlementEntity(recoData, tier, input.isTyping ? null : price);
  const settlement = useLoadOnce(fetchSettlement, partnerContext, entity);

  const submitText = () => {
    track(target, 'Price Reco Settlement Details', 'Edit Price Input Box', 'CLICK');
    askAgain();
  };
  const toggleCalculation = () => {
    const extra = {'Settlement Details Mode': isExpanded ? 'Closed' : 'Expanded'};
    track(targets.EXPAND_SETTLEMENT, SCREEN, 'Settlement Value Button', 'CLICK', extra);
    setExpanded(!isExpanded);
  };
  const accept = (widget: string) => {
    if (!price || !canAccept) return;
    const recommended = recoData.insight_attributes?.recommended_osp;
    if (price === recommended) {
      track(targets.ACCEPT, widget, 'Accept Button', 'CLICK', {
        'Acceptance Mode': 'Single Update',
        'Listing Id': recoData.entity_id,
        'Reco Price': recommended,
        'Accepted Price': price,
        'Insight Data': recoData,
      });
    }
    onAccept(price);
  };

  return (
    <>
      <Field label={label} error={input.error}>
        <TextField
          inputMode="numeric"
          LeftIcon={<Text>₹ </Text>}
          value={input.text}
          onChangeText={input.change}
          onSubmitEditing={submitText}
        />
      </Field>
      {awaitsRange && <TextLoader chars={50} />}
      {range && (
        <Text>
          Recommended Settlement Range: {rupees(range.lower)} to {rupees(range.upper)}
        </Text>
      )}
      {range?.isOutside && (
        <Text color={OvColors.red}>
          {`Please input a settlement within the recommended range: ${rupees(range.lower)} to ${rupees(range.upper)}`}
        </Text>
      )}
      <DottedDivider />
      {hasChoice && <MarketPlaceChoice selected={partnerContext} onChange={setPartnerContext} />}
      <Row wrap="wrap" justify="flex-start" spacing={8}>
        <Text>{result.label}</Text>
        {result.loading ? (
          <TextLoader chars={15} />
        ) : (
          <AverageSettlementValue
            figure={result.figure}
            pageTracker={priceRecoPageTracker}
            averageSettlementData={result.average}
            isAcceptRecoDisabled={!canAccept}
            onAcceptPress={() => accept('Price Reco New Settlement Bottomsheet')}
          />
        )}
      </Row>
      {hasFailed && <Failure inline message="Could not load the settlement." onRetry={askAgain} />}
      <ZonePanel
        commissions={settlement.data?.map(mapSettlementDataToListingCommissionFormat)}
        loading={result.loading || settlement.loading}
        expanded={isExpanded}
        onExpand={toggleCalculation}
      />
      <DottedDivider />
      <Column spacing={12}>
        <Button fullWidth disabled={!canAccept} onPress={() => accept(SCREEN)}>
          ACCEPT NEW PRICE
        </Button>
        <Button fullWidth variant="outline" onPress={onReject}>
          IGNORE WITH REASON
        </Button>
        {/* What comes above them, or fails to, may still move one to where the other was. */}
        <SecondTap of={`${!!range} ${hasFailed}`} />
      </Column>
    </>
  );
}
