import {type Dayjs} from 'dayjs';

interface Message {
  text: string;
  createdBy: string;
  at: Dayjs;
}

interface IncidentFile {
  id: string;
  name: string;
  at: Dayjs;
}

/** What seller and marketplace write to each other about one matter. */
export interface Incident {
  reference: string;
  openedAt: Dayjs;
  messages: Message[];
  files: IncidentFile[];
}

export const openIncident = (reference: string, openedAt: Dayjs): Incident => ({
  reference,
  openedAt,
  messages: [],
  files: [],
});

/** Files belong to the message of the same moment. */
export function write(
  {reference, messages, files}: Incident,
  createdBy: string,
  text: string,
  fileNames: string[],
  at: Dayjs,
): void {
  if (text) messages.push({text, createdBy, at});
  fileNames.forEach(name => files.push({id: `${reference}-${files.length + 1}`, name, at}));
}

export const incidentReply = ({reference, openedAt, messages, files}: Incident) => ({
  referenceNumber: reference,
  createdDate: openedAt.toISOString(),
  lastUpdatedDate: (messages.at(-1)?.at ?? openedAt).toISOString(),
  displayStatus: 'OPEN',
  additionalFields: [],
  attachments: files.map(({id, name, at}) => ({
    id,
    fileName: name,
    createdDate: at.toISOString(),
    updatedDate: at.toISOString(),
    size: 184_320 + name.length * 1_024,
  })),
  threads: messages.map(({text, createdBy, at}, index) => ({
    id: `${reference}-M${index + 1}`,
    text,
    createdBy,
    contentType: 'TEXT_HTML',
    createdDate: at.toISOString(),
  })),
  actionsAllowed: {REOPEN: false, REPLY: true},
});
