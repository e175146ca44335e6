import {type IssueFormField, type IssueValue, type IssueValues, takesFiles} from '@/kits/issueForm';
import {type IssueTypeEntry} from '@/routes/support';
import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {type SellerProfile} from '@/runtime/stores';

/** A file that support has, in a field of the form. */
export interface UploadedFile {
  fileUploadUrl: string;
  fileName: string;
}

/** The files that a field of the form holds. */
export const filesIn = (values: Partial<IssueValues>, name: string) =>
  (values[name] ?? []) as readonly UploadedFile[];

interface Incident {
  issueType: IssueTypeEntry['id'];
  subject?: IssueValue;
  threads: {text?: IssueValue; createdBy: 'SELLER'; contentType: 'TEXT_PLAIN'}[];
  additionalFields: {name: string; value?: IssueValue}[];
  attachments: object[];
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
  return {
    issueType: subIssueId,
    subject: values.subject,
    threads: [{text: values.content, createdBy: 'SELLER', contentType: 'TEXT_PLAIN'}],
    additionalFields: sent
      .filter(({isAdditionalField}) => isAdditionalField)
      .map(({name}) => ({name, value: values[name]})),
    attachments: sent.filter(takesFiles).flatMap(({name}) => filesIn(values, name)),
  };
}

/** Sent once: if only the answer got lost, a second try would raise the ticket twice. */
export const createIncident = (body: Incident) =>
  MakeRequest<Optional<{referenceNumber: string}>>({
    method: 'post',
    changes: 'tickets',
    path: 'support/issues',
    body,
  });
