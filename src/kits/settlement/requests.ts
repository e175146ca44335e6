import {type SchemaField} from '@/kits/serverForm';
import {MakeRequest, type Optional} from '@/runtime/net';
import {type AttributeValue} from '@/ui/forms';
import {type PartnerContext, type SettlementCommission} from './commission';

export type CommissionAttributes = Optional<{
  /** What the calculation goes by, with the values of the listing. */
  attributes: SchemaField[];
  server_data: unknown;
  /** The seller may choose who keeps and ships what is sold. */
  msp_eligibility: boolean;
}>;

/** A value that takes the place of the attribute's own. */
export interface AttributeData {
  key: string;
  data: AttributeValue[];
}

export interface CalculationBody {
  /** One without a value goes as it came. */
  attributes_response: {key: string; server_data: unknown; data?: AttributeValue[] | null}[];
  ignore_warnings: false;
  server_data: unknown;
}

/** Of a listing, or of a product that the seller has not listed yet. */
export const fetchAttributes = (listing_id?: string, osn?: string) =>
  MakeRequest<CommissionAttributes>({
    path: 'listings/commission_attributes',
    params: {listing_id, osn},
  });

export const fetchSettlements = (
  listing_id: string | undefined,
  body: CalculationBody,
  osn: string | undefined,
  partner_context: PartnerContext,
) =>
  MakeRequest<{commissions?: SettlementCommission[] | null}>({
    method: 'post',
    changes: 'nothing',
    path: 'listings/commission_calculator',
    params: {listing_id, osn, partner_context},
    body,
  });
