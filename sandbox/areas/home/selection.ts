import dayjs from 'dayjs';
import {appLink, staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {highlightsOf, verticalsOf} from '../../shop/highlights';
import {type Shop} from '../../market';

const groupLink = (tab: string) => appLink(`attributeInsights?tab=${tab}`);

const date = (days: number) => dayjs().add(days, 'day').format('DD-MM-YYYY');

interface Group {
  id: string;
  text: string;
  boldText?: string;
  tag?: string;
  start_date?: string;
  end_date?: string;
  mobileDeepLink?: string;
}

/** Products that the shop lacks, in the groups in which the marketplace recommends them. */
const groups: [heading: string, groups: Group[]][] = [
  [
    'Products to add',
    [
      {
        id: 'best_sellers',
        boldText: 'Best sellers ',
        text: 'in your categories',
        tag: 'Updated',
        mobileDeepLink: groupLink('best_seller_recommendation'),
      },
      {
        id: 'sold_out',
        text: 'Products that other shops have sold out',
        mobileDeepLink: groupLink('out_of_stock_product_recommendation'),
      },
    ],
  ],
  [
    'For the season',
    [
      {
        id: 'republic_day',
        boldText: 'Republic Day Sale: ',
        text: 'what buyers will look for',
        start_date: date(-10),
        end_date: date(30),
        mobileDeepLink: groupLink('event_recommendation'),
      },
      {id: 'price_ranges', text: 'Price ranges that few shops serve'},
    ],
  ],
];

const searches: Record<string, string[]> = {
  mobile_cover: ['phone case', 'back cover for phone', 'case'],
};

/** What buyers type to find products of one kind. */
const searchesFor = (vertical: string) => {
  const name = vertical.replaceAll('_', ' ');
  return searches[vertical] ?? [`${name} for daily use`, `best ${name}`, name];
};

const soldVerticals = (shop: Shop) => verticalsOf(highlightsOf(shop).sold);

/** What the shop could sell besides, and how buyers look for it. */
export const selection: Area = {
  rootFields: {
    getHomePageUiConfig: (_: object, {origin}: SellerCall) => ({
      title: 'Selection Insights',
      icon: `${staticHost(origin)}/images/listings-nav.svg`,
      selectionWidget: {
        list: groups.map(([heading, children]) => ({heading, isVisible: true, children})),
      },
    }),

    selection_getRecommendedSearchVerticals: (_: object, {shop}: SellerCall) => ({
      verticals: soldVerticals(shop).slice(0, 2),
    }),

    getSearchResultsTableDataV2: (
      {page_size, filter_by}: {page_size: number; filter_by?: string},
      _call: SellerCall,
    ) => ({
      globalData: filter_by
        ? searchesFor(filter_by)
            .slice(0, page_size)
            .map(query => ({query}))
        : [],
    }),
  },

  schema: /* GraphQL */ `
    extend type Query {
      getHomePageUiConfig: HomeSelection
      selection_getRecommendedSearchVerticals: HomeSearchVerticals
      getSearchResultsTableDataV2(
        page_size: Float
        page_no: Float
        filter_by: String
        filter_on: String
      ): HomeSearches
    }
    type HomeSelection {
      title: String
      icon: String
      selectionWidget: HomeSelectionWidget
    }
    type HomeSelectionWidget {
      list: [HomeSelectionSection!]
    }
    type HomeSelectionSection {
      heading: String
      isVisible: Boolean
      children: [HomeSelectionRow!]
    }
    type HomeSelectionRow {
      id: ID
      text: String
      boldText: String
      tag: String
      dcsCheck: String
      start_date: String
      end_date: String
      rightIcon: String
      mobileDeepLink: String
    }
    type HomeSearchVerticals {
      verticals: [String!]
    }
    type HomeSearches {
      globalData: [HomeSearch!]
    }
    type HomeSearch {
      query: String!
    }
  `,
};
