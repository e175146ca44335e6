import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../../api';
import {remember, type Shop} from '../../market';
import {DAYS_TO_CLAIM} from '../../shop/returns';
import {type Incident, openIncident, write} from './incidents';
import {type ReturnLine, returnLinesOf} from './returnLines';

export type ClaimStatus = 'PROCESSING' | 'SELLER_PENDING' | 'AUTO_CLOSE' | 'APPROVED' | 'REJECTED';

export interface Claim {
  id: string;
  line: ReturnLine;
  /** Where the marketplace has made the claim itself. */
  source?: string;
  history: {status: ClaimStatus; at: Dayjs}[];
  /** In rupees. */
  amount: number;
  incident: Incident;
  /** What the claim was about before it was opened again. */
  parent?: Incident;
}

const sellerClaims: ClaimStatus[] = [
  'SELLER_PENDING',
  'PROCESSING',
  'APPROVED',
  'PROCESSING',
  'REJECTED',
  'APPROVED',
  'PROCESSING',
  'APPROVED',
  'SELLER_PENDING',
  'APPROVED',
  'REJECTED',
  'AUTO_CLOSE',
  'APPROVED',
  'PROCESSING',
  'APPROVED',
  'REJECTED',
  'APPROVED',
  'PROCESSING',
  'SELLER_PENDING',
  'APPROVED',
  'REJECTED',
  'APPROVED',
  'AUTO_CLOSE',
  'PROCESSING',
  'REJECTED',
];

const ownClaims = ['SL_CLAIMS', 'SHIPMENT_LOST_CLAIMS', 'SHIPMENT_LOST_CLAIMS', 'WAREHOUSE_CLAIMS'];

const answers: Partial<Record<ClaimStatus, string>> = {
  SELLER_PENDING:
    '<p>Thank you for your claim.</p><p>The photos show the product, but not the <b>outer box</b>. Please send one of all its sides; the sheet shows how.</p>',
  APPROVED: '<p>Your claim is <b>approved</b>. The amount comes with your next settlement.</p>',
  REJECTED:
    '<p>We could not approve your claim: the photos show another product than the one that was ordered.</p>',
  AUTO_CLOSE: '<p>We have had no answer for 3 days, so the claim is closed.</p>',
};

function makeClaim(
  index: number,
  line: ReturnLine,
  text: string,
  files: string[],
  at = dayjs(),
): Claim {
  const number = 260115 + index;
  const incident = openIncident(`TVG${number}`, at);
  write(incident, 'SELLER', text, files, at);
  return {
    id: `CLM2612${number}`,
    line,
    history: [{status: 'PROCESSING', at}],
    amount: 0,
    incident,
  };
}

function decide(claim: Claim, status: ClaimStatus): void {
  const at = claim.history[0].at.add(20, 'hour');
  const answer = answers[status];
  if (!answer) return;
  claim.history.push({status, at});
  write(
    claim.incident,
    'SUPPORT',
    answer,
    status === 'SELLER_PENDING' ? ['box & bill.pdf'] : [],
    at,
  );
  if (status === 'APPROVED') claim.amount = Math.round(claim.line.listing.price * 0.9);
}

/** So many of the latest returns nobody has claimed for yet. */
const UNCLAIMED = 8;

/** The newest first. */
export const claimsOf = remember((shop: Shop): Claim[] => {
  const old = returnLinesOf(shop).slice(UNCLAIMED);
  if (old.length === 0) return [];
  const bySeller = sellerClaims.map((status, index) => {
    const line = old[index];
    const claim = makeClaim(
      index,
      line,
      '<p>The parcel came back <b>open</b>, and the product is broken.</p>',
      ['shipping-label.jpg', 'box & bill.jpg', '#2.png'],
      line.completedAt.add(3, 'hour'),
    );
    if (index === 0) {
      claim.parent = openIncident('TVG259871', line.completedAt);
      write(claim.parent, 'SELLER', '<p>A return is missing.</p>', [], line.completedAt);
      write(claim.parent, 'SUPPORT', '<p>It has been found.</p>', [], line.completedAt);
    }
    decide(claim, status);
    return claim;
  });
  const byMarketplace = ownClaims.map((source, index) => {
    const line = old[36 + index];
    const claim = makeClaim(sellerClaims.length + index, line, '', [], line.completedAt);
    decide(claim, 'APPROVED');
    return {...claim, source};
  });
  return [...bySeller, ...byMarketplace];
});

export const statusOf = ({history}: Claim): ClaimStatus => history[history.length - 1].status;

export function claimWith(shop: Shop, id: string): Claim {
  const claim = claimsOf(shop).find(known => known.id === id);
  if (!claim) throw new Refusal(404, {message: `There is no claim ${id}`});
  return claim;
}

export const claimFor = (shop: Shop, line: ReturnLine): Claim | undefined =>
  claimsOf(shop).find(claim => claim.line === line);

const isRecent = ({completedAt}: ReturnLine): boolean =>
  dayjs().diff(completedAt, 'day') < DAYS_TO_CLAIM;

/** What claims are made for, the oldest first. */
export const unclaimedLinesOf = (shop: Shop): ReturnLine[] =>
  returnLinesOf(shop)
    .filter(line => isRecent(line) && !claimFor(shop, line))
    .reverse();

/** Why no claim can be made where there is none yet. */
export const refusalOf = (line: ReturnLine): string | undefined =>
  line.refusal ?? (isRecent(line) ? undefined : `Claims can be made for ${DAYS_TO_CLAIM} days`);

export const isEligible = (shop: Shop, line: ReturnLine): boolean =>
  !refusalOf(line) && !claimFor(shop, line);

/** A further claim for the same return is refused. */
export function fileClaim(shop: Shop, itemId: string, text: string, files: string[]): boolean {
  const line = returnLinesOf(shop).find(known => known.itemId === itemId);
  if (!line || !isEligible(shop, line)) {
    throw new Refusal(400, {message: 'No claim can be made for this return'});
  }
  const claims = claimsOf(shop);
  claims.unshift(makeClaim(claims.length, line, text, files));
  return true;
}
