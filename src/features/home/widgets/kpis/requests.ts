import {gql, type TypedDocumentNode} from '@apollo/client';

export interface Kpi {
  key: string;
  display_text: string | null;
  /** As the seller reads it: "₹12,480". */
  value: string | null;
  cta: {link: string | null} | null;
}

export interface KpiGroup {
  title: string | null;
  group_id: string;
  data: Kpi[];
}

interface GroupedKpis {
  homepageGroupedKpis: {kpis: KpiGroup[] | null} | null;
}

export const GET_KPIS: TypedDocumentNode<GroupedKpis, object> = gql`
  query Dashboard_getGroupKpis {
    homepageGroupedKpis {
      kpis {
        title
        group_id
        data {
          key
          display_text
          value
          cta {
            link
          }
        }
      }
    }
  }
`;
