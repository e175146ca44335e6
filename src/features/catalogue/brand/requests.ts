import {MakeRequest} from '@/runtime/net';

export const fetchRecentBrands = () =>
  MakeRequest<{recent_brands?: string[] | null}>({path: 'listings/brand/recent'});

export const fetchBrandSuggestions = (query: {vertical?: string; searchText: string}) =>
  MakeRequest<{brand_suggestions?: string[] | null}>({
    path: 'listings/brand/suggestions',
    params: query,
  });
