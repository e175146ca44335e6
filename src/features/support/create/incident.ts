import {askToRepeat, isIn, type SupportIssue} from '@/kits/conversation';
import {
  filesIn,
  type IssueFormField,
  type IssueValue,
  type IssueValues,
  takesFiles,
} from '@/kits/issueForm';
import {type IssueTypeEntry} from '@/routes/support';
import {apiPath, dataOf, MakeRequest, type Optional, readReply} from '@/runtime/net';
import {type SellerProfile} from '@/runtime/stores';
import {findFirst} from '@/runtime/util';
import {getSupportIssue} from '../details/requests';
import {getSupportIssues} from '../list/requests';

interface Incident {
  issueType: IssueTypeEntry['id'];
  subject?: IssueValue;
  threads: [{text?: string; createdBy: 'SELLER'; contentType: 'TEXT_PLAIN'}];
  additionalFields: {name: string; value?: unknown}[];
  attachments: {fileName: string; fileUploadUrl?: string}[];
}

/** The form that a ticket about this begins with. */
export const getSchema = (subIssueTypeId: IssueTypeEntry['id']) =>
  MakeRequest<Optional<{properties: IssueFormField[]}>>({
    path: apiPath`support/issueTypes/${subIssueTypeId}/schema`,
  });

/** What the app knows already. Whatever else the form asks for begins with the server's own value. */
export function getInitialValues(
  fields: IssueFormField[],
  subIssue: IssueTypeEntry,
  {contacts}: SellerProfile,
): IssueValues {
  const [contact] = contacts ?? [];
  const known: Record<string, string | undefined> = {
    subject: subIssue.issueType,
    SELLER_EMAIL: contact?.email_id,
    CALLBACK_NUMBER: contact?.mobile_number,
  };
  return Object.fromEntries(
    fields.flatMap((field): [string, IssueValue][] => {
      const {name, visible, value} = field;
      if (takesFiles(field)) return [[name, []]];
      const first = name in known ? known[name] : visible && value;
      return first ? [[name, first]] : [];
    }),
  );
}

export function preparePayload(
  values: Partial<IssueValues>,
  fields: IssueFormField[],
  subIssueId: IssueTypeEntry['id'],
): Incident {
  // A value that the server sent as null, and nobody has filled in, is none.
  const sent = fields.filter(
    ({name, visible, value}) => visible !== false && (value !== null || name in values),
  );
  const sentFiles = (name: string) =>
    filesIn(values, name).map(({file, response}) => ({
      fileUploadUrl: response?.url,
      fileName: file.name,
    }));
  return {
    issueType: subIssueId,
    subject: values.subject,
    threads: [
      {text: values.content as string | undefined, createdBy: 'SELLER', contentType: 'TEXT_PLAIN'},
    ],
    additionalFields: sent
      .filter(({isAdditionalField}) => isAdditionalField)
      .map(field => ({
        name: field.name,
        value: takesFiles(field) ? sentFiles(field.name) : values[field.name],
      })),
    attachments: sent.filter(takesFiles).flatMap(({name}) => sentFiles(name)),
  };
}

/** The same words may have been written about another order or product. */
const isOf = ({subject, threads, additionalFields, attachments}: Incident, ticket: SupportIssue) =>
  isIn(ticket, {text: threads[0].text, files: attachments}) &&
  (typeof subject !== 'string' || ticket.subject?.trim() === subject.trim()) &&
  !additionalFields.some(
    ({name, value}) =>
      typeof value === 'string' &&
      ticket.additionalFields?.some(
        field => field.name === name && String(field.value).trim() !== value.trim(),
      ),
  );

/** The ids of the newest tickets about the same. */
export const getTicketIds = async (issueType: IssueTypeEntry['id']) =>
  readReply(
    await getSupportIssues(1, {status: 'ALL', issueTypeId: String(issueType)}),
    ({tickets}) => tickets.map(({issueId}) => issueId ?? ''),
  );

interface Sending {
  /** The tickets that there are, where they are known. */
  known?: string[] | null;
  isRetry?: boolean;
}

export function createIncident(incident: Incident, {known, isRetry}: Sending = {}) {
  const {issueType, additionalFields} = incident;
  const order = additionalFields.find(({name}) => name === 'ORDER_ID')?.value;
  const readIds = async () => dataOf(await getTicketIds(issueType));
  return MakeRequest<Optional<{referenceNumber: string}>>({
    method: 'post',
    path: 'support/issues',
    body: incident,
    changes: 'tickets',
    once: {
      name: ['ticket', issueType, order].join('/'),
      look: async () => known ?? readIds(),
      async isDone(before: string[], sent: Incident) {
        const added = (await readIds()).filter(id => !before.includes(id));
        const looks = added.map(async id => {
          const ticket = dataOf(await getSupportIssue(id));
          return isOf(sent, ticket) && ticket;
        });
        return (await findFirst(looks)) ?? false;
      },
      question: (hasArrived, {threads: [{text}]}: Incident, isNewWish) =>
        !isNewWish && askToRepeat('request', text ?? '', hasArrived),
      isRetry,
    },
  });
}
