export {MarketPlaceChoice} from './ChoiceRow';
export {isKinnaboVertical, PartnerContext, type SettlementCommission} from './commission';
export {CalculationLines, CalculationPanel} from './DetailedCalculationPanel';
export {type AttributeData, fetchAttributes} from './requests';
export {SettlementDetailsCard} from './SettlementDetailsCard';
