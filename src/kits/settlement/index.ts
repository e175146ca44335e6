export {getReqObjectFromAttributes} from './calculationBody';
export {CalculationField} from './CalculationField';
export {
  type CommissionField,
  isCharge,
  isFee,
  PartnerContext,
  PAYMENT_TYPE_DETAILS,
  type PaymentType,
  type SettlementCommission,
} from './commission';
export {CustomRupee} from './CustomRupee';
export {CalculationLines} from './DetailedCalculationPanel';
export {type AttributeData, type CommissionAttributes, fetchAttributes} from './requests';
export {SettlementDetailsCard} from './SettlementDetailsCard';
