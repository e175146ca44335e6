/*
 * Serves the questions a seller answers to get a brand or a vertical approved, and turns the
 * answers into a pending application. Which questions are asked depends on whether a brand is
 * given. The reply carries vertical and brand in server_data, and apply reads them from the body's
 * server_data to pick the same set again and find the type, title and options behind an answered
 * key. Uploads are handled apart from that, by receive, which replies with a path made from the
 * file's name.
 */
import dayjs from 'dayjs';
import {Refusal} from '../../api';
import {type SellerCall} from '../../area';
import {type ApprovalAnswer, requestsOf} from '../../shop/approvals';

/**
 * apply reads the four named members; the index signature lets a question carry further ones that
 * merely go out with the reply.
 */
interface Question {
  key: string;
  type: string;
  title: string;
  allowed_values?: Record<string, string>;
  [member: string]: unknown;
}

const role = {
  key: 'role',
  type: 'OPTIONS',
  title: 'What is your relation to the brand?',
  is_mandatory: true,
  allowed_values: {OWNER: 'I own it', RESELLER: 'I sell it with permission', MAKER: 'I make it'},
  server_data: {source: 'brand'},
};

/**
 * Ties a question to the answer given to role, so the values have to be keys of its
 * allowed_values: the certificate depends on OWNER and MAKER, the letter on RESELLER.
 */
const when = (dependency_type: string, ...dependency_values: string[]) => ({
  depends_on: 'role',
  dependency_type,
  dependency_values,
  constraint_positive: true,
});

const upload = (key: string, title: string, text: string) => ({
  key,
  type: 'BUTTON',
  action: 'DOC_UPLOAD',
  title,
  text,
  document_scenario: 'REGULATION',
  upload_file_path: `regulations/${key}`,
  upload_file_param_name: key,
  server_data: {source: 'documents'},
});

const brandQuestions = (address: string): Question[] => [
  role,
  {
    ...upload('certificate', 'Trademark certificate', 'Upload certificate'),
    dependencies: [when('MANDATORY', 'OWNER', 'MAKER')],
  },
  {
    ...upload('letter', 'Brand authorisation letter', 'Upload letter'),
    reference_documents: [
      {
        title: 'What the letter has to say.pdf',
        link: `${address}/regulations/document/sample-letter.pdf`,
      },
    ],
    dependencies: [when('MANDATORY', 'RESELLER')],
  },
  {
    key: 'number',
    type: 'TEXTFIELD',
    data_type: 'INT',
    title: 'Trademark number',
    dependencies: [when('VISIBILITY', 'OWNER', 'MAKER')],
  },
  {
    key: 'valid_until',
    type: 'DATE_FIELD',
    title: 'The permission holds until',
    dependencies: [when('VISIBILITY', 'RESELLER')],
  },
  upload('logo', 'Brand Logo', 'Upload logo'),
];

const verticalQuestions: Question[] = [
  {
    key: 'licence_number',
    type: 'TEXTFIELD',
    data_type: 'STRING',
    title: 'FSSAI licence number',
    is_mandatory: true,
  },
  {...upload('licence', 'FSSAI licence', 'Upload licence'), is_mandatory: true},
];

/**
 * Without a brand the application is for the vertical itself. questionnaire and apply both choose
 * here, so the keys sent out and the keys looked up come from one set.
 */
const questionsFor = (brand: string | undefined, address: string) =>
  brand ? brandQuestions(address) : verticalQuestions;

export const questionnaire = ({query: {vertical, brand}, address}: SellerCall) => ({
  questions: questionsFor(brand, address),
  server_data: {vertical, brand: brand ?? null, version: '3'},
});

interface Application {
  questionnaire_response: {key: string; data: ({value?: string | null} | null)[]}[];
  server_data: {vertical: string; brand?: string};
}

/**
 * Shared by the shops, and back at zero when the module is loaded anew. Ids rise in steps of
 * seven: BA-10489, BA-10496, BA-10503.
 */
let count = 0;

/** Files an application: it is looked at, and until then waits on top of the list. */
export function apply({shop, body, address}: SellerCall<Application>) {
  const {vertical, brand} = body.server_data;
  const questions = questionsFor(brand, address);
  const answers = body.questionnaire_response.map(({key, data}): ApprovalAnswer => {
    // Counts on the key being one of the set chosen above.
    const {type, title, allowed_values} = questions.find(question => question.key === key)!;
    // A null entry is refused, whereas an entry whose value is null or absent passes and is stored
    // as an empty string.
    if (data.some(item => !item)) throw new Refusal(400, {message: `${title} is empty`});
    const values = data.map(item => item?.value ?? '');
    return {key, type, title, values: values.map(value => allowed_values?.[value] ?? value)};
  });
  // Reached once the answers have passed, so a refusal leaves no request behind and uses up no
  // number.
  const requests = requestsOf(shop);
  requests.unshift({
    id: `BA-${10489 + 7 * count++}`,
    vertical,
    brand,
    status: 'APPROVAL_PENDING',
    changedAt: dayjs(),
    sections: [{key: 'application', title: 'Your application', answers}],
  });
  return {status: 'SUBMITTED'};
}

/** The name that the browser gave to the file among the form's parts. */
export const receive = ({text}: SellerCall) => {
  // A part with filename="logo.png" gives uploads/logo.png; if nothing matches, the default name
  // is used.
  const [, name = 'document.pdf'] = /filename="([^"]+)"/.exec(text) ?? [];
  return {value: `uploads/${name}`};
};
