// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetSystemAlertDocument = TypedDocumentNode<
  {getSystemAlerts: {configData: SystemAlert[] | null} | null},
  {bucketName: string}
>;

export type SystemAlert = {icon: string | null; text: string | null; type: string | null};
