// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type MetricsZtJbpDocument = TypedDocumentNode<
  {
    metrics_ztJbp: {
      cards: {data: WeeklyFigure[] | null; last_refreshed: string | null} | null;
    } | null;
  },
  object
>;

export type WeeklyFigure = {
  header: string;
  primaryText: string | null;
  secondaryText: string | null;
  tooltip: string | null;
};
