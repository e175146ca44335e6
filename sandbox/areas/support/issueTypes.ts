import {Refusal} from '../../api';

/** One question of the form that raises a ticket. */
interface FormField {
  name: string;
  displayName: string;
  type:
    | 'SINGLE_TEXT'
    | 'MULTI_TEXT'
    | 'SINGLE_SELECT_DROP_DOWN'
    | 'DOCUMENT_UPLOAD'
    | 'UPLOAD_TEMPLATE';
  visible: boolean;
  required?: boolean;
  value?: string;
  regex?: string;
  maxLength?: number;
  isEditable?: boolean;
  isAdditionalField?: boolean;
  promptText?: string;
  description?: string;
  optionValues?: string[];
  /** In bytes. */
  maxSize?: number;
  components?: {maxSize: number; acceptedMimeTypes: string[]};
}

export interface SubIssue {
  id: string;
  issueType: string;
  fields: FormField[];
}

const subject: FormField = {
  name: 'subject',
  displayName: 'Subject',
  type: 'SINGLE_TEXT',
  visible: true,
  required: true,
  maxLength: 100,
};

const content: FormField = {
  name: 'content',
  displayName: 'Describe the issue',
  promptText: 'What happened, and <b>what do you expect</b>?',
  type: 'MULTI_TEXT',
  visible: true,
  required: true,
  maxLength: 1000,
};

const contact: FormField[] = [
  {
    name: 'SELLER_EMAIL',
    displayName: 'E-mail',
    type: 'SINGLE_TEXT',
    visible: true,
    isEditable: false,
    isAdditionalField: true,
  },
  {
    name: 'CALLBACK_NUMBER',
    displayName: 'Callback number',
    type: 'SINGLE_TEXT',
    visible: true,
    regex: '^[6-9][0-9]{9}$',
    maxLength: 10,
    isAdditionalField: true,
  },
  {
    name: 'issueTypeName',
    displayName: 'Issue type',
    value: 'Support',
    type: 'SINGLE_TEXT',
    visible: true,
    required: true,
    isAdditionalField: true,
  },
];

const orderId: FormField = {
  name: 'ORDER_ID',
  displayName: 'Order ID',
  promptText: 'It begins with OD',
  type: 'SINGLE_TEXT',
  visible: true,
  required: true,
  regex: '^OD[0-9]+$',
  maxLength: 20,
  isAdditionalField: true,
};

const files: FormField = {
  name: 'ATTACHMENTS',
  displayName: 'Pictures or documents',
  description: 'Up to 10 MB <i>each</i>',
  type: 'DOCUMENT_UPLOAD',
  visible: true,
};

const choice = (name: string, displayName: string, optionValues: string[]): FormField => ({
  name,
  displayName,
  type: 'SINGLE_SELECT_DROP_DOWN',
  visible: true,
  required: true,
  optionValues,
  isAdditionalField: true,
});

const sheet: FormField = {
  name: 'SHEET',
  displayName: 'List of the settlements',
  description: 'A sheet with one settlement a line',
  type: 'UPLOAD_TEMPLATE',
  visible: true,
  required: true,
  components: {maxSize: 1_024_000, acceptedMimeTypes: ['text/csv', 'application/pdf']},
};

const subIssue = (id: string, issueType: string, ...fields: FormField[]): SubIssue => ({
  id,
  issueType,
  fields: [subject, content, ...fields, ...contact],
});

/** What sellers ask support about. */
export const issueTypes: {id: string; issueType: string; subIssues: SubIssue[]}[] = [
  {
    id: 'PAY',
    issueType: 'Payments',
    subIssues: [
      subIssue('PAY-1', 'A payment is missing', sheet),
      subIssue('PAY-2', 'The fees are wrong', orderId, files),
      subIssue('PAY-3', 'Change of bank account', files),
    ],
  },
  {
    id: 'RET',
    issueType: 'Returns',
    subIssues: [
      subIssue(
        'RET-1',
        'The returned product is damaged',
        orderId,
        choice('CONDITION', 'What is wrong with it?', ['Broken', 'Used', 'Another product']),
        files,
      ),
      subIssue('RET-2', 'A return has not arrived', orderId),
    ],
  },
  {
    id: 'LST',
    issueType: 'Listings',
    subIssues: [
      subIssue('LST-1', 'A listing is blocked', files),
      subIssue('LST-2', 'The product details are wrong', files),
    ],
  },
  {
    id: 'ORD',
    issueType: 'Orders',
    subIssues: [
      subIssue('ORD-1', 'The pickup did not come', orderId),
      subIssue('ORD-2', 'The package size is refused', orderId, files),
    ],
  },
];

export function subIssueWith(id: string) {
  for (const {subIssues, ...issue} of issueTypes) {
    const found = subIssues.find(subIssue => subIssue.id === id);
    if (found) return {issue, subIssue: found};
  }
  throw new Refusal(404, {message: `Nobody can ask about ${id}`});
}
