import {fetchApprovalStatus} from '@/kits/addListing';
import {type AttributeResponse, type SchemaField} from '@/kits/serverForm';
import {type PickedDocument} from '@/platform/documentPicker';
import {uploadFile, type UploadResult} from '@/runtime/files';
import {dataOf, MakeRequest, type Optional} from '@/runtime/net';
import {type AttributeValue} from '@/ui/forms';

type Questionnaire = Optional<{
  questions: SchemaField[];
  /** Goes back with the answers, unread. */
  server_data: Record<string, unknown>;
}>;

const path = '/regulations/questionnaire';

/** What has to be answered to sell in a vertical, or a brand there. */
export const fetchQuestionnaire = (vertical?: string, brand?: string) =>
  MakeRequest<Questionnaire>({path, params: {vertical, brand}});

export interface Application {
  questionnaire_response: AttributeResponse[];
  ignore_warnings: false;
  server_data?: Record<string, unknown> | null;
}

export const submitApplication = (what: {vertical?: string; brand?: string}, body: Application) =>
  MakeRequest({
    method: 'post',
    changes: 'approvals',
    path,
    body,
    async isDone() {
      const {approval_status} = dataOf(await fetchApprovalStatus(what));
      return approval_status === 'APPROVAL_PENDING' || approval_status === 'APPROVED';
    },
  });

/** A document, and the question that it answers. */
export interface QuestionDocument extends PickedDocument {
  question: SchemaField;
}

/** What the server says of the document is the answer to its question. */
export async function uploadDocument({
  question,
  ...file
}: QuestionDocument): Promise<UploadResult<AttributeValue>> {
  const result = await uploadFile<AttributeValue>('/dynamic_forms/upload', file, {
    document_scenario: question.document_scenario ?? '',
    upload_file_path: question.upload_file_path ?? '',
    upload_file_param_name: question.upload_file_param_name ?? '',
  });
  return result.response ? result : {error: result.error ?? 'Failed'};
}
