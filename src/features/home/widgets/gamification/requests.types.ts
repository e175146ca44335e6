// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetGamificationWidgetDocument = TypedDocumentNode<
  {gamificationWidget: Challenge | null},
  object
>;

export type Challenge = {
  identifier: string | null;
  status: string | null;
  title: string | null;
  description: string | null;
  duration: string | null;
  takes: string | null;
  icon: {url: string | null; text_url: string | null; color: string | null} | null;
  reward: {
    type: string | null;
    description: {title: string | null; sub_title: string | null} | null;
  } | null;
  sequence: number | null;
  tasks: {total: number; completed: number} | null;
};
