/*
 * Answers the seller app's requests about permission to sell: the status of a vertical or brand,
 * the list of applications, one application in full, and the documents linked from the questions.
 * The handlers read a shop's applications through requestsOf and reshape them for the reply.
 * Questions, filing and uploads come from ./questionnaire, whose apply puts a new application into
 * the array that requestsOf returns, and list and details rely on finding it there.
 */
import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {pageOf} from '../../paging';
import {picture} from '../../pictures';
import {sheet} from '../../sheet';
import {approvalOf, type ApprovalRequest, requestsOf} from '../../shop/approvals';
import {apply, questionnaire, receive} from './questionnaire';

/**
 * The filter route offers these pairs in this order, and list compares approvalStatus with the
 * same keys. The Record type makes the compiler demand a label for a newly added status.
 */
const labels: Record<ApprovalRequest['status'], string> = {
  APPROVAL_PENDING: 'In Processing',
  APPROVED: 'Approved',
  DISAPPROVED: 'Disapproved',
  EXPIRED: 'Expired',
};

/**
 * Keyed by what approvalOf returns, which has more cases than an application's own status. A
 * status without a text here, such as APPROVED, leads to an empty reason_code, because the route
 * filters the undefined entry out.
 */
const reasons: Partial<Record<string, string>> = {
  APPROVAL_REQD: 'You need an approval to sell here. It usually takes three working days.',
  APPROVAL_PENDING: 'Your application is being looked at.',
  DISAPPROVED: 'Your documents did not prove that you may sell here.',
  DOCUMENTS_PENDING: 'Some of your documents are still missing.',
  VERTICAL_RESTRICTED_FOR_MOBILE: 'Products of this kind can be listed on a computer only.',
  VERTICAL_RESTRICTED_FOR_SEARCH_AND_SELL: 'Nobody can list new products of this kind.',
};

/**
 * Calls entry, which is declared further down; that works because summaryOf runs when a request is
 * handled, after the module has loaded.
 */
const summaryOf = ({id, vertical, brand, ...request}: ApprovalRequest) => ({
  requestId: id,
  title: brand ? `Brand approval: ${brand}` : 'Vertical approval',
  description: vertical,
  labels: [labels[request.status]],
  warnings: request.warning ? [request.warning] : [],
  info:
    request.status === 'APPROVAL_PENDING'
      ? [entry('INFO', '', 'Usually takes 3 working days')]
      : [],
  data: [
    entry('TEXTFIELD', 'Applied from', 'Seller app'),
    entry('DATE_FIELD', 'Last change', request.changedAt.toISOString()),
  ],
  updatedAt: request.changedAt.toISOString(),
  expiryAt: request.expiresAt?.toISOString() ?? null,
});

const entry = (type: string, title: string, value: string) => ({
  type,
  title,
  default_value: [{value}],
});

function list({shop, query: {approvalStatus, pageNumber, pageSize}}: SellerCall) {
  const found = requestsOf(shop).filter(({status}) => !approvalStatus || status === approvalStatus);
  const {rows} = pageOf(found, pageNumber, pageSize);
  // pageSize reports the rows on this page, not the size asked for: 23 applications in pages of 10
  // give 3 on the last page.
  return {
    approvalRequests: rows.map(summaryOf),
    pageNumber: Number(pageNumber),
    pageSize: rows.length,
  };
}

function details({shop, params}: SellerCall) {
  const request = requestsOf(shop).find(({id}) => id === params.id);
  if (!request) throw new Refusal(404, {message: `There is no request ${params.id}`});
  // Values take the same default_value shape that entry builds, and errors is null rather than an
  // empty list when an answer has no remark.
  return {
    brandSummary: summaryOf(request),
    brandDetails: request.sections.map(({answers, ...section}) => ({
      ...section,
      data: answers.map(({values, remark, ...answer}) => ({
        ...answer,
        default_value: values.map(value => ({value})),
        errors: remark ? [{message: remark}] : null,
      })),
    })),
  };
}

function document({params: {rest}}: SellerCall) {
  // The wildcard may span several segments, of which the last one counts. For sample-letter.pdf
  // the page is headed "sample letter": the ending is cut off and hyphens become spaces.
  const name = rest.split('/').pop()!;
  if (name.endsWith('.png')) return picture('brand-approval.png');
  const page = sheet(420, 595);
  page.write(name.replace(/\.\w+$/, '').replaceAll('-', ' '), 32, 60, {size: 16, isBold: true});
  page.rule(76);
  page.write('A sample document of the demo marketplace.', 32, 100);
  return page.print();
}

/** Who may sell what, and the applications for it. */
export const approvals: Area = {
  sellerRoutes: {
    'GET /listings/approval-status': ({shop, query: {vertical, brand}}: SellerCall) => {
      const status = approvalOf(shop, vertical, brand);
      return {approval_status: status, reason_code: [reasons[status]].filter(Boolean)};
    },
    'GET /regulations/filter': () => ({
      status: Object.entries(labels).map(([key, value]) => ({key, value})),
    }),
    'GET /regulations/approval_requests': list,
    'GET /regulations/questionnaire': questionnaire,
    'POST /regulations/questionnaire': apply,
    'GET /regulations/questionnaire/:id': details,
    'GET /regulations/document/*': document,
    'POST /dynamic_forms/upload': receive,
  },
};
