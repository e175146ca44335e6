// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetGraphDocument = TypedDocumentNode<
  {getHomepageGraphData: {data: DaySales[] | null} | null},
  object
>;

export type DaySales = {gross_amount: number | null; gross_units: number | null; timestamp: string};
