import {MakeRequest} from '@/runtime/net';

interface Suggestions {
  /** `path`: where the vertical stands among the categories. */
  vertical_suggestions?: {id: string | number; path?: string | null}[] | null;
}

export const searchVerticals = (query: string, marketplace: string) =>
  MakeRequest<Suggestions>({path: 'listings/verticals/search', params: {query, marketplace}});
