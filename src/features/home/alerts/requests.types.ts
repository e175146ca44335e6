// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetSystemAlertQueryVariables = {
  bucketName: string;
};

export type DashboardGetSystemAlertQuery = {
  getSystemAlerts: {configData: Array<SystemAlert> | null} | null;
};

export type SystemAlert = {icon: string | null; text: string | null; type: string | null};

export type DashboardGetSystemAlertDocument = TypedDocumentNode<
  DashboardGetSystemAlertQuery,
  DashboardGetSystemAlertQueryVariables
>;
