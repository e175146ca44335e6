import dayjs from 'dayjs';
import {staticHost} from '../../addresses';
import {counted} from '../../texts';
import {type Reward} from './rewards';

const stateTexts: Record<string, string> = {
  NEW: 'New',
  RECOMMENDED: 'Recommended',
  AVAILABLE: 'Open',
  YET_TO_START: 'Yet to start',
  ONGOING: 'Ongoing',
  AWAITING_RESULTS: 'Awaiting results',
  PAYMENT_COMPLETED: 'Paid',
  NOT_QUALIFIED: 'Not qualified',
};

const day = 'YYYY-MM-DD';

function summaryOf(reward: Reward, origin: string) {
  const isOpen = reward.status === 'AVAILABLE';
  const daysToJoin = reward.joinBy.diff(undefined, 'day') + 1;
  return {
    id: `${reward.id}-summary`,
    name: reward.name,
    title: reward.name,
    image: `${staticHost(origin)}/images/${reward.picture}.png`,
    reward_type: reward.type,
    status: reward.status,
    display_status: reward.displayStatus,
    display_status_text: stateTexts[reward.displayStatus],
    reward_aggregates: reward.prize,
    reward_sub_type: `${reward.type}_STANDARD`,
    optin_status: isOpen ? 'CREATED' : 'OPTIN',
    start_date: reward.start.format(day),
    end_date: reward.end.format(day),
    deadline_text: isOpen ? `${counted(daysToJoin, 'day')} left to join` : null,
    deadline_threshold: daysToJoin,
    saved: reward.saved,
    not_interested: reward.notInterested,
    shutdown_text: reward.isShuttingDown ? 'Ends early' : null,
    shutdown_date: reward.isShuttingDown ? reward.end.format(day) : null,
    payout_text: reward.payout,
    payout_disclaimer_text: reward.payout && 'Paid with the settlement after the reward ends.',
  };
}

const pricing = {
  criteria: [
    'Keep the price of at least 20 listings at or below the recommendation.',
    'Have stock of these listings on every day of the reward.',
  ],
  progress: [
    {header: 'Listings at the recommended price', count: '17'},
    {header: 'Days with all of them in stock', count: '11'},
  ],
};

const service = {
  criteria: ['Hand every parcel over by its dispatch date.', 'Cancel no order.'],
  progress: [
    {level: 'Bronze: 25 parcels', status: 'DONE', display_text: 'Reached'},
    {level: 'Silver: 50 parcels', status: 'DONE', display_text: 'Reached'},
    {level: 'Gold: 100 parcels', status: 'OPEN', display_text: '38 to go'},
  ],
};

/** A reward as the app gets it, in lists and by itself. */
export function recordOf(reward: Reward, origin: string) {
  const {criteria, progress} = reward.type === 'PRICING' ? pricing : service;
  return {
    __typename: reward.type === 'PRICING' ? 'PricingRewards' : 'TrameloRewards',
    id: reward.id,
    reward_type: reward.type,
    reward_summary: summaryOf(reward, origin),
    payout_terms: [
      {text: `You get ${reward.prize.replace(/^U/, 'u')}.`},
      {text: 'It is paid within 15 days of the results.'},
    ],
    reward_criteria: {criteria_list: criteria.map(text => ({text}))},
    rewards_callout_info:
      reward.displayStatus === 'ONGOING'
        ? {text: '<b>3 listings</b> are above the recommended price.', type: 'warning'}
        : null,
    progress: reward.start.isAfter(dayjs()) ? [] : progress,
  };
}

export const additionalDetails = (subType: string) => ({
  reward_sub_type: subType,
  tnc: `<p>Every shop can join once. The marketplace decides about the results; they are final.</p>
    <ul><li>Orders that are returned do not count.</li><li>Fees are given back, never paid out in cash.</li></ul>`,
  faq: [
    {
      question: 'When do I get my reward?',
      answer: 'With the settlement 15 days after the results.',
    },
    {
      question: 'Can I leave a reward?',
      answer: 'You need not: nothing is lost by not reaching it.',
    },
  ],
});
