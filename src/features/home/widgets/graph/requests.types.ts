// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetGraphQueryVariables = object;

export type DashboardGetGraphQuery = {getHomepageGraphData: {data: Array<DaySales> | null} | null};

export type DaySales = {gross_amount: number | null; gross_units: number | null; timestamp: string};

export type DashboardGetGraphDocument = TypedDocumentNode<
  DashboardGetGraphQuery,
  DashboardGetGraphQueryVariables
>;
