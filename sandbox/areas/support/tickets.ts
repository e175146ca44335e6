import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../../api';
import {isOpen, remember, type Shop} from '../../market';
import {hoursAgo} from '../../shop/calendar';
import {subIssueWith} from './issueTypes';

type Status =
  | 'SELLER_ACTION_PENDING'
  | 'OPEN'
  | 'OV_ACTION_PENDING'
  | 'PENDING_SYSTEM_UPDATE'
  | 'RESOLVED'
  | 'AUTO_RESOLVED'
  | 'SETTLED'
  | 'CLAIM_REJECTED';

/** The groups in which sellers find their tickets, and what each status there is called. */
export const buckets: Record<string, Partial<Record<Status, string>>> = {
  PENDING_WITH_ME: {SELLER_ACTION_PENDING: 'Pending with Seller'},
  PENDING_WITH_ORVANTA: {
    OPEN: 'Open',
    OV_ACTION_PENDING: 'Pending with Orvanta',
    PENDING_SYSTEM_UPDATE: 'Correction initiated',
  },
  RESOLVED: {
    RESOLVED: 'Resolved',
    AUTO_RESOLVED: 'Auto Resolved',
    SETTLED: 'Settled',
    CLAIM_REJECTED: 'Claim Rejected',
  },
};
buckets.ALL = {...buckets.PENDING_WITH_ME, ...buckets.PENDING_WITH_ORVANTA, ...buckets.RESOLVED};

export interface Attachment {
  id: string;
  fileName: string;
  size: number;
}

export interface Message {
  text: string;
  /** The app sends a seller's first words as plain text, all others as HTML. */
  isPlain?: boolean;
  isSellers: boolean;
  at: Dayjs;
  files: Attachment[];
}

export interface Ticket {
  id: string;
  subject: string;
  subIssueId: string;
  status: Status;
  messages: Message[];
  fields: {name: string; value: unknown}[];
  resolvedAt?: Dayjs;
  isRated: boolean;
}

interface Sample {
  subject: string;
  /** The order's id stands behind the subject. */
  namesOrder?: boolean;
  subIssueId: string;
  status: Status;
  /** How long ago the last message was written. */
  days: number;
  /** The seller writes first, then support and the seller in turn. */
  texts: string[];
  files?: string[];
}

const samples: Sample[] = [
  {
    subject: 'The package size is refused',
    subIssueId: 'ORD-2',
    status: 'SELLER_ACTION_PENDING',
    days: 1,
    texts: [
      'The courier says: size < 40 and > 38 is not allowed.\nThe box is 39 cm long.\nPlease correct it.',
      '<p>Hello,</p><p>please send us a <b>picture of the box</b> beside a ruler.</p>',
      'It is on its way.',
      '<p>We have not received it yet. Could you attach it here?</p><ul><li>JPG or PNG</li><li>up to 10 MB</li></ul>',
    ],
    files: ['box size.png'],
  },
  {
    subject: 'The fees of one order look too high',
    subIssueId: 'PAY-2',
    status: 'SELLER_ACTION_PENDING',
    days: 4,
    texts: [
      'The shipping fee is ₹140, and I expected ₹70.',
      '<p>Which weight does your own scale show?</p>',
    ],
  },
  {
    subject: 'The courier has not collected two parcels',
    subIssueId: 'ORD-1',
    status: 'OPEN',
    days: 0,
    texts: ['They were ready at 10 in the morning.'],
  },
  {
    subject: 'A payment of last week is missing',
    subIssueId: 'PAY-1',
    status: 'OV_ACTION_PENDING',
    days: 2,
    texts: [
      'Nothing reached my account on Tuesday.',
      '<p>We have asked the bank and come back to you.</p>',
    ],
    files: ['statement.pdf'],
  },
  {
    subject: 'The colour in my listing is wrong',
    subIssueId: 'LST-2',
    status: 'PENDING_SYSTEM_UPDATE',
    days: 3,
    texts: ['It is maroon, not red.', '<p>The correction shows within a day.</p>'],
  },
  {
    subject: 'A listing is blocked without a reason',
    subIssueId: 'LST-1',
    status: 'RESOLVED',
    days: 3,
    texts: [
      'Please tell me why.',
      '<p>It was a mistake of ours. The listing is on sale again.</p>',
    ],
  },
  {
    subject: 'Change of my bank account',
    subIssueId: 'PAY-3',
    status: 'AUTO_RESOLVED',
    days: 8,
    texts: ['The new cheque is attached.', '<p>Your new account is in use.</p>'],
    files: ['cancelled-cheque.pdf'],
  },
  ...['RESOLVED', 'SETTLED', 'RESOLVED', 'CLAIM_REJECTED'].flatMap((status, turn) =>
    ['RET-1', 'RET-2', 'ORD-1', 'PAY-2', 'LST-2', 'RET-1']
      .slice(turn === 3 ? 1 : 0)
      .map((subIssueId, index): Sample => ({
        subject: subIssueWith(subIssueId).subIssue.issueType,
        namesOrder: true,
        subIssueId,
        status: status as Status,
        days: 9 + turn * 40 + index * 6,
        texts: ['Please look into it.', '<p>This has been taken care of.</p>'],
      })),
  ),
];

let files = 0;
export const fileOf = (fileName: string, size: number): Attachment => ({
  id: String(++files),
  fileName,
  size,
});

function toTicket(sample: Sample, index: number, {seller}: Shop) {
  const {subject, namesOrder, subIssueId, status, days, texts, files = []} = sample;
  const orderId = `OD${4318820 + index}`;
  const last = hoursAgo(days * 24 + 1);
  const isOver = status in buckets.RESOLVED;
  return {
    id: `IN${25120400 + index * 7}`,
    subject: namesOrder ? `${subject}: ${orderId}` : subject,
    subIssueId,
    status,
    messages: texts.map((text, place) => ({
      text,
      isPlain: place === 0,
      isSellers: place % 2 === 0,
      at: last.subtract((texts.length - 1 - place) * 5, 'hour'),
      files: place === 0 ? files.map(name => fileOf(name, 184_320)) : [],
    })),
    fields: [
      {name: 'ORDER_ID', value: orderId},
      {name: 'SELLER_ID', value: seller.profile.seller_id},
      {name: 'COUNT', value: 3},
      {
        name: 'PICKUP_TIME',
        value: `Promised for ${last.subtract(1, 'day').toISOString()} at the latest`,
      },
    ].slice(0, subIssueId === 'ORD-1' ? 4 : 3),
    resolvedAt: isOver ? last : undefined,
    isRated: false,
  } satisfies Ticket;
}

/** The latest first. */
export const ticketsOf = remember((shop: Shop): Ticket[] =>
  isOpen(shop) ? samples.map((sample, index) => toTicket(sample, index, shop)) : [],
);

export function ticketWith(shop: Shop, id: string): Ticket {
  const ticket = ticketsOf(shop).find(known => known.id === id);
  if (!ticket) throw new Refusal(404, {message: `There is no ticket ${id}`});
  return ticket;
}

type Words = Pick<Message, 'text' | 'isPlain' | 'files'>;

const fromSeller = (words: Words): Message => ({...words, isSellers: true, at: dayjs()});

export function answer(ticket: Ticket, words: Words): void {
  ticket.messages.push(fromSeller(words));
  ticket.status = 'OV_ACTION_PENDING';
  ticket.resolvedAt = undefined;
}

interface Topic {
  subIssueId: string;
  subject?: string;
  fields?: Ticket['fields'];
}

/** Gives the id of the new ticket. */
export function raise(shop: Shop, {subIssueId, subject, fields = []}: Topic, words: Words): string {
  const tickets = ticketsOf(shop);
  const id = `IN${25126000 + tickets.length}`;
  tickets.unshift({
    id,
    subject: subject ?? subIssueWith(subIssueId).subIssue.issueType,
    subIssueId,
    status: 'OPEN',
    messages: [fromSeller(words)],
    fields,
    isRated: false,
  });
  return id;
}

export const isIn = (bucket: string, {status}: Ticket): boolean =>
  status in (buckets[bucket] ?? {});

export const lastChange = ({messages}: Ticket): Dayjs => messages[messages.length - 1].at;
