import {apiPath, MakeRequest, type Optional, readWith} from '@/runtime/net';
import {type SchemaField} from '@/kits/serverForm';

/** What the server adds to a request, such as when it was decided. */
interface RequestNote extends Optional<{type: string; title: string}> {
  default_value?: {value?: string | null}[] | null;
}

/** An application for a vertical or a brand, in short. */
export interface ApprovalRequest extends Optional<{
  title: string;
  /** The key of the vertical. */
  description: string;
  labels: string[];
  warnings: string[];
  info: RequestNote[];
  data: RequestNote[];
  updatedAt: string;
  expiryAt: string;
}> {
  requestId: string;
}

/** The application in full: what the seller answered, and what the reviewer says about it. */
export interface ApprovalRequestDetail extends Optional<{
  brandDetails: {key: string; title: string; data?: SchemaField[]}[];
}> {
  brandSummary: ApprovalRequest;
}

export const fetchApprovalRequest = async (id: string) =>
  readWith(
    await MakeRequest<ApprovalRequestDetail>({path: apiPath`regulations/questionnaire/${id}`}),
    'brandSummary',
  );
