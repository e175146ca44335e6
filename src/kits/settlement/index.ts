export {getReqObjectFromAttributes} from './calculationBody';
export {CalculationField} from './CalculationField';
export {MarketPlaceChoice} from './ChoiceRow';
export {
  type CommissionField,
  isCharge,
  isFee,
  isKinnaboVertical,
  PartnerContext,
  PAYMENT_TYPE_DETAILS,
  type PaymentType,
  type SettlementCommission,
} from './commission';
export {CustomRupee} from './CustomRupee';
export {CalculationLines, CalculationPanel} from './DetailedCalculationPanel';
export {type AttributeData, type CommissionAttributes, fetchAttributes} from './requests';
export {SettlementDetailsCard} from './SettlementDetailsCard';
