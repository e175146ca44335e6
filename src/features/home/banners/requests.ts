import {gql, type TypedDocumentNode} from '@apollo/client';

export interface Banner {
  image_url: string;
  promotion_name: string | null;
  cta: {link: string | null} | null;
}

interface Banners {
  homepageBanners: {banners: Banner[] | null} | null;
}

export const GET_BANNERS: TypedDocumentNode<Banners, object> = gql`
  query Dashboard_getBanners {
    homepageBanners {
      banners {
        image_url
        promotion_name
        cta {
          link
        }
      }
    }
  }
`;
