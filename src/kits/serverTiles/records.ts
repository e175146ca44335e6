import {type Optional} from '@/runtime/net';

/** What a card's body is, and how its tiles look. */
export type CardCategory =
  /** A white box without tiles. */
  | 'EMPTY'
  /** Plain tiles. */
  | 'TILE'
  /** Each tile in a grey box of its own. */
  | 'TILEWITHPROPS'
  /** A strip of tabs. */
  | 'HTILE'
  /** Tiles in colours of their own. */
  | 'DYNAMICTILE';

/** One card as the server describes it. */
export interface CardConfig extends Optional<{
  label: string;
  properties: Optional<{features: Features; listItems: TileListItem[]}>;
}> {
  id: string;
  type: CardCategory;
}

/** Switches for all tiles of a card. */
export type Features = Optional<{
  hasLeftIcons: boolean;
  hasRightIcons: boolean;
  /** Groups show their first tiles only, until the seller asks for all. */
  hasShowMore: boolean;
  showMoreThreshold: number;
  /** Lines between the groups. */
  hasItemSeparator: boolean;
  /** Lines or gaps between the tiles of a group. */
  hasPropSeparator: boolean;
  /** Groups link to where all of their kind is found. */
  cardViewAll: boolean;
}>;

/** A group of tiles under one heading. */
export interface TileListItem extends Optional<{
  heading: string;
  /** Side by side, wrapping; `false` puts them below each other. */
  horizontalView: boolean;
  scrollable: boolean;
  /** Where "View All" leads. */
  cardRedirectTo: string;
  /** One source of figures for all tiles of the group, in place of their own. */
  parentApi: string;
  trackingData: TrackingData;
  props: TileProp[];
}> {
  /** "row": a line of text between icons. "column": a figure between two lines. */
  subtype: 'row' | 'column';
}

/** One tile. Its texts may hold placeholders such as "{$walletBalance}". */
export type TileProp = Optional<{
  /** The source of the tile's figures. */
  apiId: string;
  content: string;
  leftIcon: string;
  rightIcon: string;
  statistic: string;
  topHeading: string;
  bottomHeading: string;
  navigationPath: string;
  /** "renderComponent" opens a view of the orders area below; anything else leads to a screen. */
  renderType: string;
  dynamicProps: DynamicProps;
  /** Each placeholder with what it stands for where no source fills it. */
  variables: Variables;
  trackingData: TrackingData;
}>;

export type Variables = Readonly<Record<string, string>>;

export type DynamicProps = Optional<{
  /** How many of the names of verticals a text lists; one when not given. */
  noOfCategory: number;
  /** "circle": pictures from addresses; anything else: pictures of the named verticals' products. */
  images: string;
  /** Which recommendations the products are taken from. */
  insightType: string;
  color: string;
  fontColor: string;
}>;

export type TrackingData = Optional<{
  name: string;
  events: string[];
  additionalProperties: Optional<{Year: string; type: string; screenName: string}>;
}>;
