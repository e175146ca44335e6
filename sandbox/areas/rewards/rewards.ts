import {type Dayjs} from 'dayjs';
import {isOpen, remember, type Shop} from '../../market';
import {kiteSale, lastDayToJoin, period, republicDaySale} from '../../shop/calendar';
import {cellsOf} from '../../table';

export type RewardStatus = 'AVAILABLE' | 'JOINED' | 'RESULTS';

export interface Reward {
  id: string;
  type: 'PRICING' | 'TRAMELO';
  name: string;
  picture: string;
  status: RewardStatus;
  displayStatus: string;
  start: Dayjs;
  end: Dayjs;
  /** A sale is joined some days before it starts. */
  joinBy: Dayjs;
  /** What there is to win. */
  prize: string;
  /** What the seller has won so far. */
  payout?: string;
  isShuttingDown: boolean;
  saved: boolean;
  notInterested: boolean;
}

// State | display state | kind | name | picture | prize | its sale, or the days until it starts | days that it lasts
const lines = `
  AVAILABLE | NEW | PRICING | Keep 20 prices at the recommendation | reward-price | Up to ₹5,000 | 2 | 28
  AVAILABLE | RECOMMENDED | TRAMELO | Dispatch 50 orders in time | reward-time | ₹500 for ads | 1 | 14
  AVAILABLE | NEW | PRICING | Kite Sale: 2% lower fees | reward-sale | 2% of your sales | kiteSale
  AVAILABLE | AVAILABLE | PRICING | Steady prices in {month} | reward-price | Up to ₹2,500 | 7 | 31
  AVAILABLE | RECOMMENDED | TRAMELO | No cancelled order for two weeks | reward-time | ₹750 | 3 | 14
  AVAILABLE | AVAILABLE | PRICING | Republic Day price promise | reward-sale | Up to ₹10,000 | republicDaySale
  AVAILABLE | AVAILABLE | TRAMELO | Answer buyers within a day | reward-time | ₹300 | 5 | 30
  AVAILABLE | NEW | PRICING | Ten new listings at the best price | reward-price | ₹1,200 | 4 | 21
  AVAILABLE | AVAILABLE | TRAMELO | Hand over before noon | reward-time | ₹400 for ads | 6 | 14
  AVAILABLE | AVAILABLE | PRICING | Winter Store at its lowest | reward-sale | 1.5% of your sales | 2 | 20
  AVAILABLE | AVAILABLE | TRAMELO | Fewer returns than last month | reward-time | ₹1,000 | 8 | 30
  AVAILABLE | SHUTDOWN | PRICING | Clear Your Stock bonus | reward-price | Up to ₹1,500 | 1 | 9
  AVAILABLE | AVAILABLE | PRICING | Match the benchmark on 50 products | reward-sale | Up to ₹7,500 | 9 | 30
  JOINED | ONGOING | PRICING | {month} price promise | reward-sale | Up to ₹5,000 | -20 | 27
  JOINED | ONGOING | TRAMELO | 100 parcels without delay | reward-time | ₹1,000 for ads | -12 | 20
  JOINED | YET_TO_START | PRICING | New Year prices | reward-price | Up to ₹3,000 | 7 | 10
  RESULTS | AWAITING_RESULTS | PRICING | Diwali price promise | reward-sale | Up to ₹8,000 | -60 | 12
  RESULTS | PAYMENT_COMPLETED | PRICING | Festive prices | reward-price | ₹4,250 | -90 | 14
  RESULTS | NOT_QUALIFIED | TRAMELO | {month} in time | reward-time | ₹500 | -54 | 30`;

const sales: Partial<Record<string, typeof kiteSale>> = {kiteSale, republicDaySale};

/** A price promise pays as it goes; what is over has paid its whole prize. */
function payoutOf(displayStatus: string, type: string, prize: string): string | undefined {
  if (displayStatus === 'PAYMENT_COMPLETED') return prize;
  return displayStatus === 'ONGOING' && type === 'PRICING' ? '₹1,850' : undefined;
}

export const rewardsOf = remember((shop: Shop): Reward[] =>
  cellsOf(lines)
    .filter(([status]) => isOpen(shop) || status === 'AVAILABLE')
    .map((cells, index) => {
      const [status, displayStatus, type, name, picture, prize, startsIn, lasts] = cells;
      const sale = sales[startsIn]?.();
      const {start, end} = sale ?? period(Number(startsIn), Number(lasts) - 1);
      return {
        id: `RWD${20_410 + index * 7}`,
        type: type as Reward['type'],
        name: name.replace('{month}', start.format('MMMM')),
        picture,
        status: status as RewardStatus,
        displayStatus,
        start,
        end,
        joinBy: sale ? lastDayToJoin(sale) : start,
        prize,
        payout: payoutOf(displayStatus, type, prize),
        isShuttingDown: displayStatus === 'SHUTDOWN',
        saved: index === 3,
        notInterested: false,
      };
    }),
);

/** Where the app tells what sellers get for the kite sale. */
export const kiteSaleReward = (shop: Shop): string =>
  `rewards/details/${rewardsOf(shop).find(({name}) => name.startsWith('Kite Sale'))!.id}`;

/** Which rewards of a state a chip shows. */
const views: Record<string, (reward: Reward) => boolean> = {
  ALL: ({notInterested}) => !notInterested,
  PRICING: ({type, notInterested}) => type === 'PRICING' && !notInterested,
  SERVICE: ({type, notInterested}) => type === 'TRAMELO' && !notInterested,
  SAVED: ({saved}) => saved,
  NOT_INTERESTED: ({notInterested}) => notInterested,
};

export const rewardsIn = (shop: Shop, status: string, view: string): Reward[] =>
  rewardsOf(shop).filter(reward => reward.status === status && views[view]?.(reward));
