import {useGQLQuery} from '@/runtime/graphql';
import {useRenewal} from '@/runtime/renewal';
import {formatDay, readMoment} from '@/ui/format';
import {TVG_RISK_POLICY} from './requests';
import {type RiskProfile} from './requests.types';

/** The marketplace may bar a seller from claiming at any time, so every look asks again. */
export function useRiskProfile() {
  const [{data}, {fetch}] = useGQLQuery(TVG_RISK_POLICY, {lazy: true});
  useRenewal(fetch, true);
  return data?.payments_getRiskProfileData;
}

/** Only this one ends claiming; a profile that is late or missing is none. */
export const mayClaim = (profile?: RiskProfile | null): boolean =>
  profile?.risk_profile !== 'TVG_DISABLE';

interface Notice {
  isBlocked?: true;
  title: string;
  text: string;
}

const warning = (date: string | null, days: number): Notice => ({
  title: `TVG can be disabled from ${formatDay(readMoment(date).add(days, 'day'))}`.trim(),
  text: `TVG warning initiated${on(date)} due to abnormally high claim rate. Please ensure that you raise only genuine claims, else your TVG claim creation access will be removed within ${days} days from the warning date.`,
});

const on = (date: string | null, preposition = 'on') => {
  const day = formatDay(date);
  return day && ` ${preposition} ${day}`;
};

const notices: Record<string, (date: string | null) => Notice> = {
  WARNING_1: date => warning(date, 30),
  WARNING_2: date => warning(date, 60),
  TVG_DISABLE: date => ({
    isBlocked: true,
    title: 'TVG disabled for 30 days',
    text: `Your TVG claim creation access has been temporarily revoked for 30 days${on(date, 'from')} due to suspicious findings from your shipment audits. Please reach out to seller support team in case of any concerns.`,
  }),
  TVG_COOLOFF: date => ({
    title: 'You can start claiming TVG again!',
    text: `Your TVG claim creation access has been given back${on(date)} Please continue to raise genuine claims and use the best practices to maintain continued service.`,
  }),
};

/** What the seller is told; nothing where there is nothing to worry about. */
export const noticeOf = ({risk_profile, date}: RiskProfile): Notice | undefined =>
  notices[risk_profile ?? '']?.(date);
