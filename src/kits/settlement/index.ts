export {CalculationLines} from './CalculationLines';
export {CalculationPanel} from './CalculationPanel';
export {MarketPlaceChoice} from './ChoiceRow';
export {isKinnaboVertical, PartnerContext, type SettlementCommission} from './commission';
export {type AttributeData, fetchAttributes} from './requests';
export {SettlementDetailsCard} from './SettlementDetailsCard';
