import {firstText} from '@/kits/serverForm';
import {changeAttrData, changePaymentType, getReqObjectFromAttributes} from './calculationBody';
import {type PartnerContext, PAYMENT_TYPE_DETAILS, type PaymentType} from './commission';
import {type AttributeData, type CalculationBody, type CommissionAttributes} from './requests';

export const SERVICE_PROFILE = 'service_profile';

/** What the seller assumes of a sale, beyond what the listing says. */
export interface Assumptions {
  partnerContext: PartnerContext;
  /** The listing is in the badge programme. */
  surelane: boolean;
  /** Who keeps and ships it; undefined: as the listing has it. */
  serviceProfile?: string;
}

/** A body for each way of paying that is asked about. */
export type CalculationBodies = Partial<Record<PaymentType, CalculationBody>>;

export const attributeOf = ({attributes}: CommissionAttributes, key: string) =>
  attributes?.find(attribute => attribute.key === key);

/** Whatever the seller assumes, paid in advance and paid at the door. */
export function freeBodies(
  attributes: CommissionAttributes,
  {surelane, serviceProfile}: Assumptions,
  overrides: AttributeData[],
): CalculationBodies {
  const assumed = [{key: 'surelane', data: [{value: String(surelane)}]}];
  if (serviceProfile) assumed.push({key: SERVICE_PROFILE, data: [{value: serviceProfile}]});
  const body = changeAttrData(getReqObjectFromAttributes(attributes), [...assumed, ...overrides]);
  return {
    PREPAID: changePaymentType(body, 'PREPAID'),
    POSTPAID: changePaymentType(body, 'POSTPAID'),
  };
}

/** A filled-in form says itself how the buyer pays. */
export function formBodies(
  attributes: CommissionAttributes,
  overrides: AttributeData[],
): CalculationBodies {
  const body = changeAttrData(getReqObjectFromAttributes(attributes), overrides);
  const answer = overrides.findLast(({key}) => key === 'payment_type');
  const data = answer?.data ?? attributeOf(attributes, 'payment_type')?.default_value;
  const isPrepaid = ['', PAYMENT_TYPE_DETAILS.PREPAID.key].includes(firstText(data));
  return {[isPrepaid ? 'PREPAID' : 'POSTPAID']: body};
}
