import {ATTACHMENT_UPLOAD_STATUS, type Upload} from '@/kits/attachments';
import {type Attachment} from '@/runtime/files';
import {type Optional} from '@/runtime/net';

/** A field of a ticket or claim, as support describes it. */
export interface IssueFormField extends Optional<{
  displayName: string;
  description: string;
  /** A hint that stands out. */
  promptText: string;
  type: string;
  value: string;
  required: boolean;
  /** A pattern that a text has to match somewhere. */
  regex: string;
  /** 0 is none. */
  maxLength: number;
  optionValues: string[];
  /** Missing: it shows, but nothing is asked of its value. */
  visible: boolean;
  isEditable: boolean;
  /** The fewest files. */
  minItems: number;
  /** The largest file, in bytes. */
  maxSize: number;
  components: {maxSize?: number | null; acceptedMimeTypes?: string[] | null};
  /** Its value goes among the additional fields of a ticket. */
  isAdditionalField: boolean;
}> {
  name: string;
}

/** A file of the form, with the name of its field; the `url` is what support knows it by. */
export type IssueFile = Upload<{url: string}, Attachment & {field: string}>;

/** What the seller typed or chose, or the files that were added. */
export type IssueValue = string | readonly IssueFile[];

export type IssueValues = Record<string, IssueValue>;

/** The files that a field holds. */
export const filesIn = (values: Partial<IssueValues>, name: string) =>
  (values[name] ?? []) as readonly IssueFile[];

const fileTypes = ['DOCUMENT_UPLOAD', 'UPLOAD_TEMPLATE'];
const drawnTypes = ['SINGLE_TEXT', 'MULTI_TEXT', 'SINGLE_SELECT_DROP_DOWN', ...fileTypes];

/** The app asks for these elsewhere. */
const ignoredNames = ['issueTypeName', 'REQUEST_CALLBACK', 'SLOT_LOOKING_FOR'];

export const takesFiles = ({type}: IssueFormField) => fileTypes.includes(type ?? '');

export const isDrawn = ({name, type, visible}: IssueFormField) =>
  visible !== false && drawnTypes.includes(type ?? '') && !ignoredNames.includes(name);

/** What is wrong with a value. Only what the seller sees and can change is judged. */
export function problemOf(field: IssueFormField, value?: IssueValue): string | undefined {
  if (!isDrawn(field) || !field.visible || field.isEditable === false) return undefined;
  const [text, files] = typeof value === 'object' ? ['', value] : [value ?? '', []];
  return takesFiles(field) ? filesProblem(field, files) : textProblem(field, text);
}

function textProblem({displayName, regex, maxLength, required}: IssueFormField, text: string) {
  if (!text) return required ? `${displayName} is required` : undefined;
  if (regex && !matches(text, regex)) return 'Incorrect format.';
  return maxLength && text.length > maxLength
    ? `Please enter less than ${maxLength} characters.`
    : undefined;
}

function filesProblem({required, minItems}: IssueFormField, files: readonly IssueFile[]) {
  if (files.some(({status}) => status === ATTACHMENT_UPLOAD_STATUS.FAILED)) {
    return 'Something went wrong while uploading attachment';
  }
  if (minItems && files.length < minItems) return `Please upload atleast ${minItems} file(s)`;
  return required && !files.length ? 'The attachment is required to submit request' : undefined;
}

/** A pattern that this phone can't read forbids nothing: support checks again. */
function matches(text: string, pattern: string) {
  try {
    return new RegExp(pattern).test(text);
  } catch {
    return true;
  }
}
