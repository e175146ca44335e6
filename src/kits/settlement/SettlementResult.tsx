import {StyleSheet, View, type ViewProps} from 'react-native';
import {AnnouncedFailure} from '@/ui/overlays';
import {type RequestResult, useLoadOnce} from '@/runtime/net';
import {useHeld} from '@/runtime/util';
import {Loader, ThinDivider} from '@/ui/display';
import {type CalculationBodies} from './assumptions';
import {CalculationLines} from './CalculationLines';
import {CalculationPanel} from './CalculationPanel';
import {
  type CommissionType,
  getCommissionCalc,
  type PartnerContext,
  type PaymentType,
  type SettlementCommission,
} from './commission';
import {fetchSettlements} from './requests';
import {SettlementSummary} from './SettlementSummary';

type Settlements = Partial<Record<PaymentType, SettlementCommission[] | null>>;

/** What is asked of the calculator. */
export interface Calculation {
  listingId?: string;
  osnId?: string;
  partnerContext: PartnerContext;
  bodies: CalculationBodies;
  /** Another number has the same calculated again. */
  round: number;
}

async function calculate({
  listingId,
  osnId,
  partnerContext,
  bodies,
}: Calculation): Promise<RequestResult<Settlements>> {
  const settlements: Settlements = {};
  const errors = await Promise.all(
    Object.entries(bodies).map(async ([paymentType, body]) => {
      const {data, error} = await fetchSettlements(listingId, body, osnId, partnerContext);
      settlements[paymentType as PaymentType] = data?.commissions;
      return error;
    }),
  );
  const error = errors.find(Boolean);
  return error ? {error} : {data: settlements};
}

interface SettlementResultProps {
  calculation: Calculation;
  paymentType: PaymentType;
  commissionType: CommissionType;
  isDetailed: boolean;
  onDetails: () => void;
  onRetry: () => void;
  onLayout: ViewProps['onLayout'];
}

/** What the calculator says. While it works anew, the figures before stay in their place, dimmed. */
export function SettlementResult({
  calculation,
  paymentType,
  commissionType,
  isDetailed,
  onDetails,
  onRetry,
  onLayout,
}: SettlementResultProps) {
  const {loading, data, error} = useLoadOnce(calculate, calculation);
  const shown = useHeld(data);

  if (error) return <AnnouncedFailure inline onRetry={onRetry} />;
  const commission = getCommissionCalc(shown?.[paymentType], commissionType);
  return (
    <View aria-busy={loading}>
      {commission && (
        <View onLayout={onLayout} style={loading && styles.outdated}>
          <SettlementSummary commission={commission} />
          <ThinDivider />
          <CalculationPanel expanded={isDetailed} onExpand={onDetails}>
            <CalculationLines paymentType={paymentType} commission={commission} />
          </CalculationPanel>
        </View>
      )}
      {loading && (
        <View style={commission ? StyleSheet.absoluteFill : styles.loader}>
          <Loader />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({outdated: {opacity: 0.3}, loader: {height: 64}});
