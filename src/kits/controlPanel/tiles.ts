import {getLabelBasedOnDCS, LISTING_STATUS, type ListingTier} from '@/kits/listings';
import {type Optional} from '@/runtime/net';
import {capitalize, RemoteImages} from '@/ui/format';

interface TileRow {
  title: string;
  /** What the seller can do where the tile can be edited. */
  edit?: string;
  /** Where the value can be looked at, but not changed. */
  view?: string;
  /** Shown in place of the value. */
  icon?: string;
}

const rows = {
  variant: {title: 'Variants', view: 'SEE DETAILS'},
  stockDisplay: {title: 'Stock', view: 'SEE DETAILS', edit: 'EDIT'},
  fulfilment: {title: 'Fulfilment', view: 'SEE DETAILS'},
  listingPrice: {title: 'Listing Price', view: 'SEE DETAILS', edit: 'EDIT'},
  status: {title: 'Status', edit: 'DEACTIVATE/ACTIVATE'},
  lqsGrade: {title: 'Quality'},
  orvantaStoreLink: {title: 'Orvanta Store', view: 'VIEW', icon: RemoteImages.ORVANTA_STORE},
  settlementCalculator: {
    title: 'Settlement',
    view: 'SEE DETAILS',
    edit: 'CALCULATE',
    icon: RemoteImages.CALCULATOR,
  },
  surelane: {title: '', view: 'SEE DETAILS', edit: 'OPT-IN'},
  buyerQuestion: {title: 'Buyer Questions', view: 'SEE DETAILS'},
  ratingWidget: {title: 'Ratings', view: 'SEE DETAILS'},
  sizeChart: {title: 'Size Chart', view: 'SEE DETAILS', icon: RemoteImages.SIZE_CHART},
  startSelling: {
    title: 'BRAND APPROVED',
    view: 'START SELLING',
    edit: '',
    icon: RemoteImages.ORVANTA_STORE,
  },
  brandApproval: {title: 'Brand Approval', view: 'APPLY', icon: RemoteImages.BRAND_APPROVAL},
  minOQ: {title: 'MinOQ', edit: 'EDIT'},
} satisfies Record<string, TileRow>;

export type ControlPanelKey = keyof typeof rows;

/** A tile as the server sends it. */
export interface ControlPanelTileData extends Optional<{
  value: string | number;
  order: number | string;
  /** Missing counts as true. */
  isEditable: boolean;
  highLight: boolean;
  editableAction: string;
  viewableAction: string;
  icon: string;
}> {
  /** Tiles of other kinds are not shown. */
  key: ControlPanelKey | (string & {});
}

/** The listing that the tiles are about, where they are about one. */
export interface TileListing {
  status?: string;
  listingTier?: ListingTier;
}

export type KnownTile = ControlPanelTileData & {key: ControlPanelKey};

export const isKnown = (tile: ControlPanelTileData): tile is KnownTile =>
  Object.hasOwn(rows, tile.key);

const statusActions: Readonly<Record<string, string | undefined>> = {
  [LISTING_STATUS.ACTIVE]: 'DEACTIVATE',
  [LISTING_STATUS.ARCHIVED]: 'ACTIVATE',
  [LISTING_STATUS.INACTIVE]: 'ACTIVATE',
  [LISTING_STATUS.READY_FOR_ACTIVATION]: 'ACTIVATE',
  [LISTING_STATUS.INACTIVATED_BY_ORVANTA]: 'VIEW',
};

const programmeIcons: Readonly<Record<string, [surelane: string, loyvia: string] | undefined>> = {
  debadged: [RemoteImages.SURELANE_LOST, RemoteImages.LOYVIA_LOST],
  eligible: [RemoteImages.SURELANE_ELIGIBLE, RemoteImages.LOYVIA_ELIGIBLE],
  surelane: [RemoteImages.SURELANE_ADDED, RemoteImages.LOYVIA_ADDED],
  none: [RemoteImages.SURELANE_INELIGIBLE, RemoteImages.LOYVIA_INELIGIBLE],
};

/** The programme's tile has its name, and tells how the listing stands in it. */
function programmeRow({listingTier = 'none'}: TileListing, isNewLoyvia?: boolean): TileRow {
  const title = getLabelBasedOnDCS(isNewLoyvia);
  const {view, edit} = rows.surelane;
  return {
    title,
    view,
    edit: listingTier === 'surelane' ? view : edit,
    icon: programmeIcons[listingTier]?.[isNewLoyvia ? 1 : 0],
  };
}

/** What a tile shows: the server's words and picture come before the table's. */
export function readTile(
  tile: KnownTile,
  listing: TileListing,
  isNewLoyvia?: boolean,
): TileRow & {value?: string; action?: string} {
  const {key} = tile;
  const row: TileRow = key === 'surelane' ? programmeRow(listing, isNewLoyvia) : rows[key];
  const view =
    key === 'surelane' && listing.listingTier === 'debadged'
      ? `${row.title} Lost`
      : tile.viewableAction || row.view;
  const edit =
    key === 'status'
      ? (statusActions[listing.status ?? ''] ?? row.edit)
      : tile.editableAction || (row.edit ?? view);
  const value = row.icon || tile.value == null ? undefined : String(tile.value);
  return {
    title: row.title,
    icon: tile.icon || row.icon,
    // The badge above says "Active", not "active".
    value: key === 'status' && value ? capitalize(value) : value,
    action: tile.isEditable === false ? view : edit,
  };
}
