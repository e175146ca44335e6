import {apiPath, MakeRequest, type Optional} from '@/runtime/net';

export type VerticalDescription = Optional<{
  image_infos: Optional<{image_url: string}>[];
  vertical_description: string;
}>;

export const fetchVerticalDescription = (vertical?: string) =>
  MakeRequest<VerticalDescription>({path: '/listings/vertical/description', params: {vertical}});

/** Products that belong to a vertical. */
export interface Guideline extends Optional<{
  description: string;
  image_info: Optional<{tag: string; url: string}>[];
}> {
  vertical_name: string;
}

export const fetchVerticalGuideline = (vertical?: string) =>
  MakeRequest<{vertical_guidelines?: Guideline[] | null}>({
    path: '/listings/vertical/guideline',
    params: {vertical},
  });

type VerticalId = string | number;

interface Favourites {
  favorite_verticals?: {vertical_group_id: VerticalId}[] | null;
}

export const fetchFavVerticals = (marketplace: string) =>
  MakeRequest<Favourites>({path: '/listings/verticals/favorite', params: {marketplace}});

export const addFavourite = (id: VerticalId) =>
  MakeRequest({
    method: 'post',
    changes: 'nobody sees',
    path: apiPath`listings/vertical/mark-favorite/${id}`,
  });

export const removeFavourite = (id: VerticalId) =>
  MakeRequest({
    method: 'delete',
    changes: 'nobody sees',
    path: apiPath`listings/vertical/delete-favorite/${id}`,
  });
