/*
 * Declares the overview reply, a list of payments with their amounts, and the request for it.
 */
import {MakeRequest, type Optional} from '@/runtime/net';
import {type Amount} from '@/ui/format';

export type AmountDetail = Optional<{
  title: string;
  label: string;
  value: Amount;
  action_link: string;
}>;

/** One payment, or those of one kind. */
export type OverviewDetail = Optional<{
  title: string;
  primary_description: string;
  secondary_description: string;
  message: string;
  /**
   * The card's own link; each amount has another, and either may be absent.
   */
  action_link: string;
  amount_details: AmountDetail[];
}>;

type Overview = Optional<{response: Optional<{overview_details: OverviewDetail[]}>}>;

export const fetchOverview = () => MakeRequest<Overview>({path: 'payments/overview'});
