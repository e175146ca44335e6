import dayjs, {type Dayjs} from 'dayjs';
import {isOpen, remember, type Shop} from '../market';

export type ApprovalStatus =
  | 'APPROVED'
  | 'APPROVAL_REQD'
  | 'APPROVAL_PENDING'
  | 'DISAPPROVED'
  | 'DOCUMENTS_PENDING'
  | 'VERTICAL_RESTRICTED_FOR_MOBILE'
  | 'VERTICAL_RESTRICTED_FOR_SEARCH_AND_SELL';

/** One answer of an application, as the seller gave it. */
export interface ApprovalAnswer {
  key: string;
  type: string;
  title: string;
  values: string[];
  /** What the reviewer says about it. */
  remark?: string;
}

/** A seller's application for a vertical, or for a brand in it. */
export interface ApprovalRequest {
  id: string;
  vertical: string;
  brand?: string;
  status: 'APPROVED' | 'APPROVAL_PENDING' | 'DISAPPROVED' | 'EXPIRED';
  changedAt: Dayjs;
  expiresAt?: Dayjs;
  warning?: string;
  sections: {key: string; title: string; answers: ApprovalAnswer[]}[];
}

/** All others are open to everybody. */
const closedVerticals: Record<string, ApprovalStatus> = {
  honey: 'APPROVAL_REQD',
  spices: 'DISAPPROVED',
  tea: 'APPROVAL_PENDING',
  dairy: 'DOCUMENTS_PENDING',
  snacks: 'VERTICAL_RESTRICTED_FOR_MOBILE',
  pulses: 'VERTICAL_RESTRICTED_FOR_SEARCH_AND_SELL',
};

/** Names that their owners have registered; anyone else may use a name of their own. */
const protectedBrands: Record<string, ApprovalStatus> = {
  Kilkari: 'APPROVAL_REQD',
  Lekhan: 'DISAPPROVED',
  Chatpata: 'APPROVAL_PENDING',
  'Gopala Farm': 'DOCUMENTS_PENDING',
};

/** Whether a shop may sell in a vertical, or a brand there. Its newest request decides. */
export function approvalOf(shop: Shop, vertical: string, brand?: string): ApprovalStatus {
  const request = requestsOf(shop).find(
    known => known.vertical === vertical && (known.brand ?? '') === (brand ?? ''),
  );
  if (request) return request.status === 'EXPIRED' ? 'APPROVAL_REQD' : request.status;
  return (brand ? protectedBrands[brand] : closedVerticals[vertical]) ?? 'APPROVED';
}

const daysAgo = (days: number) => dayjs().subtract(days, 'day');

const answer = (
  title: string,
  type: 'TEXTFIELD' | 'OPTIONS' | 'BUTTON' | 'DATE_FIELD',
  values: string[],
  remark?: string,
): ApprovalAnswer => ({
  key: title.toLowerCase().replaceAll(' ', '_'),
  type,
  title,
  values,
  remark,
});

const documents = (id: string, remark?: string) => ({
  key: 'documents',
  title: 'Documents',
  answers: [
    answer('Brand Logo', 'BUTTON', [`${id}/logo.png`]),
    answer('Trademark Certificate', 'BUTTON', [`${id}/trademark-certificate.pdf`], remark),
    answer('Procurement Invoice', 'BUTTON', [`${id}/invoice.pdf`]),
  ],
});

const brandDetails = (brand: string) => ({
  key: 'brand',
  title: 'Brand details',
  answers: [
    answer('Brand Name', 'TEXTFIELD', [brand]),
    answer('Your Role', 'OPTIONS', ['I sell it with permission']),
    answer('Trademark Number', 'TEXTFIELD', ['4410298']),
  ],
});

/** What a shop has applied for, the newest first. */
export const requestsOf = remember((shop: Shop): ApprovalRequest[] =>
  isOpen(shop) ? earlierRequests() : [],
);

const earlierRequests = (): ApprovalRequest[] => [
  {
    id: 'BA-10482',
    vertical: 'headphone',
    brand: 'Dhwani Beats',
    status: 'APPROVED',
    changedAt: daysAgo(3),
    expiresAt: dayjs().add(40, 'day'),
    sections: [brandDetails('Dhwani Beats'), documents('BA-10482')],
  },
  {
    id: 'BA-10455',
    vertical: 'notebook',
    brand: 'Lekhan',
    status: 'DISAPPROVED',
    changedAt: daysAgo(6),
    warning: 'The documents do not prove that you may sell this brand',
    sections: [
      brandDetails('Lekhan'),
      documents(
        'BA-10455',
        'The certificate names another owner. Send the letter of the brand’s owner, too.',
      ),
    ],
  },
  {
    id: 'BA-10431',
    vertical: 'tea',
    status: 'APPROVAL_PENDING',
    changedAt: daysAgo(8),
    sections: [
      {
        key: 'licence',
        title: 'Food licence',
        answers: [
          answer('FSSAI Licence Number', 'TEXTFIELD', ['11522998000412']),
          answer('FSSAI Licence', 'BUTTON', ['BA-10431/fssai-licence.pdf']),
        ],
      },
    ],
  },
  ...['wall_clock', 'lamp', 'mug', 'curtain', 'towel', 'sandal', 'kurta', 'saree', 'speaker'].map(
    (vertical, position): ApprovalRequest => ({
      id: `BA-${10390 - position * 17}`,
      vertical,
      brand: position % 2 ? 'Navrang' : 'Shree Ganesh',
      status: position % 3 === 2 ? 'EXPIRED' : 'APPROVED',
      changedAt: daysAgo(60 + position * 20),
      expiresAt: position % 3 === 2 ? daysAgo(10 + position) : dayjs().add(200, 'day'),
      sections: [brandDetails('Navrang'), documents(`BA-${10390 - position * 17}`)],
    }),
  ),
];
