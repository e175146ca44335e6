import dayjs from 'dayjs';
import {type Area, type File, type SellerCall} from '../../area';
import {pageOf} from '../../paging';
import {picture} from '../../pictures';
import {sheet} from '../../sheet';
import {issueTypes, subIssueWith} from './issueTypes';
import {questionnaire} from './questionnaire';
import {
  answer,
  buckets,
  fileOf,
  isIn,
  lastChange,
  type Message,
  raise,
  type Ticket,
  ticketsOf,
  ticketWith,
} from './tickets';

interface SentFile {
  fileName: string;
  fileUploadUrl: string;
  size?: number;
}

interface Reply {
  thread: {text: string};
  attachments: SentFile[];
}

interface NewTicket {
  issueType: string;
  subject?: string;
  threads: {text?: string}[];
  additionalFields: {name: string; value?: unknown}[];
  attachments: SentFile[];
}

interface Answers {
  entityId: string;
}

const DAYS_TO_REOPEN = 7;

const received = (files: SentFile[]) =>
  files.map(({fileName, size}) => fileOf(fileName, size ?? 20_480));

/** Support's own clock writes another form of date than the app. */
const toThread = ({text, isPlain, isSellers, at, files}: Message, index: number) => ({
  id: String(index + 1),
  text,
  contentType: isPlain ? 'TEXT_PLAIN' : 'TEXT_HTML',
  createdBy: isSellers ? 'SELLER' : 'SUPPORT_AGENT',
  createdDate: isSellers ? at.toISOString() : at.toISOString().replace('Z', '+0000'),
  attachments: files,
});

function toIssue(ticket: Ticket) {
  const {issue, subIssue} = subIssueWith(ticket.subIssueId);
  const {id, subject, status, messages, fields, resolvedAt, isRated} = ticket;
  const isOver = isIn('RESOLVED', ticket);
  return {
    issueId: id,
    referenceNumber: id,
    subject,
    displayStatus: status,
    createdDate: messages[0].at.toISOString(),
    lastUpdatedDate: lastChange(ticket).toISOString(),
    resolvedDate: resolvedAt?.toISOString() ?? null,
    category: {issueType: issue.issueType, subCategory: {issueType: subIssue.issueType}},
    // In no order: the last one first.
    threads: messages.map(toThread).reverse(),
    attachments: messages.flatMap(({files}) => files),
    additionalFields: fields,
    actionsAllowed: {
      REPLY: !isOver,
      REOPEN: !!resolvedAt && dayjs().diff(resolvedAt, 'day') <= DAYS_TO_REOPEN,
      TAKE_SURVEY: isOver && !isRated,
    },
    questionnaireId: isOver ? questionnaire.id : null,
    surveyId: isOver ? `SV${id}` : null,
  };
}

function matching({shop, query}: SellerCall): Ticket[] {
  const {status, issueTypeId, ssstatus, startDate, endDate} = query;
  const day = ({messages}: Ticket) => messages[0].at.format('YYYY-MM-DD');
  return ticketsOf(shop).filter(
    ticket =>
      isIn(status, ticket) &&
      (!issueTypeId || `${ticket.subIssueId}-`.startsWith(`${issueTypeId}-`)) &&
      (!ssstatus || ssstatus.split(',').includes(ticket.status)) &&
      (!startDate || (day(ticket) >= startDate && day(ticket) <= endDate)),
  );
}

function document(name: string): File {
  if (/\.(png|jpe?g)$/i.test(name)) return picture('parcel.png');
  const page = sheet(420, 595);
  page.write(name, 32, 48, {size: 16, isBold: true});
  return page.print();
}

const names = ({id, issueType}: {id: string; issueType: string}) => ({id, issueType});

/** Sellers' tickets: what they ask, and what they are told. */
export const support: Area = {
  sellerRoutes: {
    'GET /support/home': ({shop}) =>
      ['PENDING_WITH_ME', 'PENDING_WITH_ORVANTA', 'RESOLVED', 'ALL'].map(displayStatus => ({
        displayStatus,
        size: ticketsOf(shop).filter(ticket => isIn(displayStatus, ticket)).length,
      })),

    'GET /support/issues'(call) {
      const found = matching(call);
      const {rows} = pageOf(found, Number(call.query.pageNo) + 1, call.query.pageSize);
      return {size: found.length, issueList: rows.map(toIssue)};
    },
    'GET /support/issues/:id': ({shop, params}) => toIssue(ticketWith(shop, params.id)),
    'PUT /support/issues/:id'({shop, params, body}: SellerCall<Reply>) {
      const files = received(body.attachments);
      answer(ticketWith(shop, params.id), {text: body.thread.text, files});
      return {};
    },
    'POST /support/issues'({shop, body}: SellerCall<NewTicket>) {
      const {issueType, subject, threads, additionalFields, attachments} = body;
      const words = {text: threads[0].text ?? '', isPlain: true, files: received(attachments)};
      const fields = additionalFields.map(({name, value}) => ({name, value}));
      return {referenceNumber: raise(shop, {subIssueId: issueType, subject, fields}, words)};
    },
    'GET /support/issues/:id/attachments/:file/fileName/:name': ({params}) => document(params.name),
    'POST /support/attachments': ({headers, origin}) => ({
      url: `${origin}/uploads/${headers.uploadfilename}`,
    }),

    'GET /support/issueTypes': () => issueTypes.map(names),
    'GET /support/issueTypes/:id': ({params}) =>
      (issueTypes.find(({id}) => id === params.id)?.subIssues ?? []).map(names),
    'GET /support/issueTypes/:id/schema': ({params}) => ({
      properties: subIssueWith(params.id).subIssue.fields,
    }),
    'GET /support/support/status': ({query}) =>
      Object.entries(buckets[query.status] ?? {})
        .map(([key, value], order) => ({key, value, order}))
        .reverse(),

    'GET /support/feedback/questionnaire/:id': () => questionnaire,
    'POST /support/feedback/answer'({shop, body}: SellerCall<Answers>) {
      ticketWith(shop, body.entityId.replace('SV', '')).isRated = true;
    },
  },
};
