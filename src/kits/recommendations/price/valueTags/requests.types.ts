// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightSearchInput} from '@/runtime/graphql/inputs.types';
import {type InsightGroups, type ValueTag} from '@/kits/insightSearch/requests.types';

export type FetchValueTagsInfoDocument = TypedDocumentNode<
  {
    tagsInfo: {valueTagsMeta: {valueTagsDisplayInfo: ValueTagDisplayInfo[] | null} | null} | null;
    tagsRecoCounts: InsightGroups | null;
  },
  {viewId?: string | null; valueTagsFilters?: InsightSearchInput | null}
>;

export type ValueTagDisplayInfo = ValueTag & {
  ovAppImageUrl: string | null;
  goodnessTexts: Array<{icon: string | null; text: string | null}> | null;
  howToGetInfo: string[] | null;
};
