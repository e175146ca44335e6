/** The records from which the app draws its menus. The schema fills in what they leave out. */
export interface Tile {
  content?: string;
  path: string;
  apiId?: string;
  leftIcon?: string;
  rightIcon?: string;
  statistic?: string;
  topHeading?: string;
  bottomHeading?: string;
  dynamicProps?: object;
  variables?: Record<string, string>;
}

interface Group {
  heading?: string;
  subtype: 'row' | 'column';
  horizontalView?: boolean;
  scrollable?: boolean;
  cardRedirectTo?: string;
  parentApi?: string;
  tiles: Tile[];
}

export interface Card {
  label?: string;
  type: string;
  features?: object;
  groups?: Group[];
}

/** A line that leads somewhere. */
export const entry = (content: string, leftIcon: string, path: string): Tile => ({
  content,
  leftIcon,
  rightIcon: 'chevronRight',
  path,
});

const tracking = (screenName: string, name: string) => ({
  name,
  events: ['click'],
  additionalProperties: {screenName, Year: '2026', type: 'menu'},
});

/** The menu as the app gets it; `screenName` is what reports call it. */
export const menuOf = (screenName: string, cards: Card[]) => ({
  maxVisibleItems: 100,
  items: cards.map(({label, type, features, groups}, index) => ({
    id: `${screenName}${index}`,
    label,
    type,
    properties: groups && {
      features,
      listItems: groups.map(({tiles, ...group}) => ({
        ...group,
        trackingData: tracking(screenName, `${group.cardRedirectTo}ViewAll`),
        props: tiles.map(({path, ...tile}) => ({
          ...tile,
          id: path,
          navigationPath: path,
          renderType: 'redirect',
          trackingData: tracking(screenName, tile.apiId ?? path),
        })),
      })),
    },
  })),
});
