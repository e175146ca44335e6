import {type WalletTransaction} from '@/kits/ads';
import {readRecord} from '@/runtime/util';
import {formatDay} from '@/ui/format';
import {UNKNOWN} from '../shared/texts';

/** Whether money came into the wallet or left it. */
export type Direction = 'CREDIT' | 'DEBIT';

const operations: Partial<Record<string, {title: string; direction: Direction}>> = {
  TOPUP: {title: 'Topup', direction: 'CREDIT'},
  REFUND: {title: 'Withdrawal', direction: 'DEBIT'},
  BLOCK: {title: 'Block', direction: 'DEBIT'},
  RELEASE: {title: 'Refund', direction: 'CREDIT'},
  TOPUP_EXPIRE: {title: 'TopupExpire', direction: 'DEBIT'},
  REDEEM: {title: 'Redeem', direction: 'DEBIT'},
};

/** In the order in which titles name them. */
const compartments = new Map([
  ['FREE_CREDIT', 'Free Credit'],
  ['NET_BANKING', 'Net Banking'],
  ['COD', 'COD'],
]);

/** The campaign that was paid for, where the transaction tells of one. */
const campaignOf = ({refHash}: WalletTransaction) => readRecord(refHash);

const spendOf = (txn: WalletTransaction) =>
  txn.operationType === 'REDEEM' ? campaignOf(txn) : null;

function sourcesOf({txnSplit}: WalletTransaction): string {
  const used = new Set((txnSplit ?? []).map(({compartmentType}) => compartmentType ?? ''));
  const known = [...compartments.keys()].filter(code => used.has(code));
  return [...new Set([...known, ...used])].map(code => compartments.get(code) ?? code).join(', ');
}

export function getTxnTitle(txn: WalletTransaction): string {
  const campaign = spendOf(txn)?.campaign_name;
  if (typeof campaign === 'string' && campaign) return campaign;
  const {operationType} = txn;
  return `${operations[operationType ?? '']?.title ?? operationType ?? ''} - ${sourcesOf(txn)}`;
}

export const getTxnType = ({operationType}: WalletTransaction): Direction =>
  operations[operationType ?? '']?.direction ?? 'CREDIT';

type Moment = string | number | null | undefined;

/** Of a spend, the day on which the ads were shown. */
export function getTxnDate(txn: WalletTransaction): Moment {
  const date = spendOf(txn)?.date;
  return typeof date === 'string' || typeof date === 'number' ? date : txn.transactionDate;
}

export function getCampaignID(txn: WalletTransaction): string {
  const campaign = campaignOf(txn);
  return campaign ? String(campaign.campaign_id ?? '') : '---';
}

export function getReadableTxnDate(date: Moment): string {
  return formatDay(date) || UNKNOWN;
}
