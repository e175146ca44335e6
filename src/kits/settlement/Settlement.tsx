import {useState} from 'react';
import {LayoutAnimation, StyleSheet, View, type ViewProps} from 'react-native';
import {AnnouncedFailure} from '@/ui/overlays';
import {useProgramme} from '@/kits/listings';
import {firstText} from '@/kits/serverForm';
import {useLoadOnce} from '@/runtime/net';
import {Loader, ThinDivider} from '@/ui/display';
import {Column} from '@/ui/layout';
import {
  type Assumptions,
  attributeOf,
  freeBodies,
  formBodies,
  SERVICE_PROFILE,
} from './assumptions';
import {ChoiceRow, MarketPlaceChoice} from './ChoiceRow';
import {
  COMMISSION_TYPES,
  type CommissionType,
  PartnerContext,
  PAYMENT_TYPE_DETAILS,
  PAYMENT_TYPES,
  type PaymentType,
} from './commission';
import {type AttributeData, fetchAttributes} from './requests';
import {SettlementResult} from './SettlementResult';
import {targets, tracker} from './targets';

const fetchAttributesIn = (_round: string, ...of: Parameters<typeof fetchAttributes>) =>
  fetchAttributes(...of);

export interface SettlementProps {
  listingId?: string;
  osnId?: string;
  /** Values in place of the listing's own, such as a price that is being typed. */
  attributes?: AttributeData[];
  isExpandedInitially?: boolean;
  /** All that matters comes from a form: the card offers no choices but the zone. */
  hideSwitches?: boolean;
  /** Hears of the place of the card, and of that of the figures in it, whenever it changes. */
  onLayout?: ViewProps['onLayout'];
  onFiguresLayout?: ViewProps['onLayout'];
  /** Another number starts the calculation anew; what the seller chose stays. */
  renderId?: number;
}

interface Listing {
  isKinnabo: boolean;
  isSurelane: boolean;
}

/**
 * The choices that a settlement depends on, and what it comes to. `listing` is null until it is known: what the
 * calculation takes is asked for meanwhile.
 */
export function Settlement({
  listing,
  listingId,
  osnId,
  attributes: overrides = [],
  isExpandedInitially = false,
  hideSwitches = false,
  onFiguresLayout,
  renderId = 0,
}: SettlementProps & {listing?: Listing | null}) {
  const programme = useProgramme();
  const [round, setRound] = useState(0);
  const attributes = useLoadOnce(fetchAttributesIn, `${renderId}.${round}`, listingId, osnId);
  const [assumed, setAssumed] = useState<Partial<Assumptions>>({});
  const assumptions: Assumptions = {
    partnerContext: listing?.isKinnabo ? PartnerContext.KINNABO : PartnerContext.ORVANTA,
    surelane: listing?.isSurelane ?? false,
    ...assumed,
  };
  const [commissionType, setCommissionType] = useState<CommissionType>('Local');
  const [chosenPayment, setPaymentType] = useState<PaymentType>('PREPAID');
  const [isDetailed, setDetailed] = useState(isExpandedInitially);
  /** Every choice asks anew, also the one that stands: it may have failed. */
  const [calculationRound, setCalculationRound] = useState(0);

  const assume = (target: string, change: Partial<Assumptions>) => {
    tracker.target(target).click();
    setAssumed({...assumed, ...change});
    setCalculationRound(calculationRound + 1);
  };
  const retry = () => {
    setAssumed({...assumed, serviceProfile: undefined});
    setRound(round + 1);
  };
  const toggleDetails = () => {
    const event = tracker.target(targets.COMMISSION_BREAKUP);
    if (isDetailed) event.minimize();
    else event.expand();
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setDetailed(!isDetailed);
  };

  const known = attributes.data ?? {};
  const profiles = known.msp_eligibility ? attributeOf(known, SERVICE_PROFILE) : undefined;
  const serviceProfile = assumptions.serviceProfile ?? firstText(profiles?.default_value);
  const bodies = hideSwitches
    ? formBodies(known, overrides)
    : freeBodies(known, {...assumptions, serviceProfile}, overrides);
  const paymentType = chosenPayment in bodies ? chosenPayment : 'POSTPAID';

  if (listing === null) return <Loader />;
  return (
    <Column spacing={8}>
      {!hideSwitches && (
        <>
          {listing && !listing.isKinnabo && (
            <MarketPlaceChoice
              selected={assumptions.partnerContext}
              onChange={partnerContext => assume(targets.MARKET_PLACE, {partnerContext})}
            />
          )}
          <ChoiceRow
            label={`${programme} Listing`}
            options={[
              {value: true, label: 'Yes'},
              {value: false, label: 'No'},
            ]}
            selected={assumptions.surelane}
            onChange={surelane => assume(targets.SURELANE, {surelane})}
          />
          {profiles?.allowed_values && (
            <ChoiceRow
              label="Fulfilment Channel"
              options={Object.entries(profiles.allowed_values).map(([value, label]) => ({
                value,
                label,
              }))}
              selected={serviceProfile}
              onChange={serviceProfile => assume(targets.FULFILLMENT_TYPE, {serviceProfile})}
            />
          )}
        </>
      )}
      <ChoiceRow
        label="Shipping Type"
        options={COMMISSION_TYPES.map(value => ({value, label: value}))}
        selected={commissionType}
        onChange={type => {
          tracker.target(targets.COMMISSION_TYPE).click();
          setCommissionType(type);
        }}
      />
      {!hideSwitches && (
        <ChoiceRow
          label="Purchase Type"
          options={PAYMENT_TYPES.map(value => ({value, label: PAYMENT_TYPE_DETAILS[value].title}))}
          selected={paymentType}
          onChange={type => {
            tracker.target(targets.PAYMENT_TYPE).click();
            setPaymentType(type);
          }}
        />
      )}
      <ThinDivider />
      {attributes.loading && (
        <View style={styles.loader}>
          <Loader />
        </View>
      )}
      {attributes.error && <AnnouncedFailure inline onRetry={retry} />}
      {attributes.data && (
        <SettlementResult
          calculation={{
            listingId,
            osnId,
            partnerContext: assumptions.partnerContext,
            bodies,
            round: calculationRound,
          }}
          paymentType={paymentType}
          commissionType={commissionType}
          isDetailed={isDetailed}
          onDetails={toggleDetails}
          onRetry={retry}
          onLayout={onFiguresLayout}
        />
      )}
    </Column>
  );
}

const styles = StyleSheet.create({loader: {height: 64}});
