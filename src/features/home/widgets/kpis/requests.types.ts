// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetGroupKpisDocument = TypedDocumentNode<
  {
    homepageGroupedKpis: {
      kpis: Array<{title: string | null; group_id: string; data: Kpi[]}> | null;
    } | null;
  },
  object
>;

export type Kpi = {
  key: string;
  display_text: string | null;
  value: string | null;
  cta: {link: string | null; action: string | null} | null;
};
