import {type ControlPanelTileData} from '@/kits/controlPanel';
import {type ListingRecord} from '@/kits/listings';
import {type Optional} from '@/runtime/net';
import {type QualityCardData} from './quality/records';

/** Why the marketplace took a listing off sale. */
export type BlockReason = Optional<{
  message: string;
  /** What the seller must do, with mark-up. */
  actionRequired: string;
}>;

/** A tab of the page, and the part that it leads to. */
export interface DetailCard extends Optional<{
  /** What the tab says. */
  value: string;
  order: number | string;
}> {
  key: string;
}

export type ListingDetail = Omit<ListingRecord, 'panels'> &
  Optional<{
    reasons: BlockReason[];
    panels: ControlPanelTileData[];
    cards: DetailCard[];
  }>;

/** A fact about the listing, or one of its prices. */
export type DetailPanel = Optional<{
  key: string;
  title: string;
  value: string | number;
  order: number | string;
  time: string | number;
  oldValue: string | number;
  newValue: string | number;
  channel: string;
  user: string;
}>;

/** Measures by size. */
export type SizeUnit = Optional<{
  title: string;
  unitValue: Record<string, {headerName?: string; value?: string | number}[]>;
}>;

export type DetailSection = Optional<{
  key: string;
  title: string;
  /** Stands in for a missing title. */
  value: string;
  order: number | string;
  panels: DetailPanel[];
  /** Addresses with places for the size. */
  images: string[];
  guideline: {title?: string; text?: string}[];
  attributes: {key?: string; title?: string; value?: string}[];
  units: Record<string, SizeUnit>;
}>;

/** What one tab shows. */
export type CardReply = QualityCardData & Optional<{key: string; cards: DetailSection[]}>;
