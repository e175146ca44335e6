import {createContext, useContext} from 'react';
import {type BulkAction, type ListingTier} from '@/kits/listings';

/** The listing that the parts of the page are about, and what they can do. */
interface ListingDetailValue {
  listingID: string;
  osn: string;
  vertical?: string | null;
  status: string;
  listingTier: ListingTier;
  /** Who keeps and ships it, as the lists name it. */
  fulfilmentType?: string;
  title?: string | null;
  imageUrl: string;
  goToEditStock: () => void;
  /** Opens the form of a tab at one of its fields. */
  goToEditPage: (formType: string, field: string) => void;
  /** Opens the catalogue at the part of that order. */
  goToEditCatalog: (order: number) => void;
  showImagePreview: (images: string[], initialIndex: number) => void;
  /** Opens the help page at one of its parts. */
  openHelp: (section: string) => void;
  askToPerform: (action: BulkAction) => void;
}

export const ListingDetailContext = createContext<ListingDetailValue | null>(null);

export function useListingDetail(): ListingDetailValue {
  const listing = useContext(ListingDetailContext);
  if (!listing) throw new Error('Only the page of a listing knows one');
  return listing;
}
