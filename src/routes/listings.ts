import {type RequestError} from '@/runtime/net';
import {type Area} from './area';

/** What the server says of a picture: where it lies, or what is wrong with it. */
export type PictureReply = {url?: string | null; errors?: {message: string}[] | null} | undefined;

/** Links fill in those that are texts; callbacks and records come from the screen before. */
export type ListingsScreens = {
  ListingsSummary: {showAddListing?: string | boolean; tab?: string} | undefined;
  ListingsList:
    | {
        status?: string;
        title?: string;
        mode?: string;
        tabKey?: string;
        /** Filters that hold for the whole visit: a record, or its JSON text. */
        preSelectedFilters?: string | Record<string, unknown>;
      }
    | undefined;
  ListingDetails:
    | {
        listingID?: string;
        /** What links call it. */
        listing_id?: string;
        osn?: string;
        vertical?: string;
        fulfilmentType?: string;
      }
    | undefined;
  BrandApprovalForm: {vertical?: string; brand?: string; sourceid?: string} | undefined;
  ListingsHomeSearch: {groupId?: string} | undefined;
  StartSelling: {osn?: string} | undefined;
  DraftSubmitSuccess: undefined;
  DraftCreateSuccess:
    | {marketplace?: string; vertical?: string; brand?: string; imageUrl?: string; skuId?: string}
    | undefined;
  HSNRecommendations:
    | {vertical?: string; listingID?: string; osn?: string; onSelect?: (code: string) => void}
    | undefined;
  TaxRecommendations: undefined;
  /** Opened by what is to be changed. */
  EditListing: {
    listingID: string;
    osn?: string;
    /** The part of the form; without one it is whole. */
    formType?: string;
    /** The key of the field that the seller came for. */
    field?: string;
    isPrice?: boolean;
    isStock?: boolean;
    /** Why the listing could not be activated. */
    error?: RequestError;
  };
  CategorySearch: {mode?: string; search_term?: string} | undefined;
  OSNDetails: {osn?: string; sourceid?: string} | undefined;
  OSNSearch: {vertical?: string; searchTerm?: string} | undefined;
  ISBNScanner: {onScanResult?: (code: string) => void} | undefined;
  SettlementCalculator:
    {listingID?: string; osnID?: string; orvantaSellingPrice?: string | number} | undefined;
  SettlementCalculatorForm: {osn?: string} | undefined;
  SuperCategory: {context?: string; sourceid?: string} | undefined;
  CatalogIntro: undefined;
  ListingVerticalSearch:
    | {
        context?: string;
        /** The marketplace's verticals by their ids. */
        verticalsList?: Readonly<Record<string, {vertical_name?: string | null}>>;
      }
    | undefined;
  VerticalApproval:
    | {
        context?: string;
        verticalName?: string;
        verticalDisplayName?: string | null;
        id?: string | number;
      }
    | undefined;
  BrandApprovalCheck: {context?: string; vertical?: string; sourceid?: string} | undefined;
  Draft:
    | {
        /** A new product, one that was begun, or a change to one on sale. */
        mode?: 'CREATE' | 'EDIT' | 'EDIT_OSN';
        context?: string;
        vertical?: string;
        brand?: string;
        osn?: string;
        skuID?: string;
        id?: string;
        initialActiveIndex?: number;
      }
    | undefined;
  ProductRequestSearch: undefined;
  OffStoreListing:
    {preSelectedFilters?: string | Record<string, unknown>; message?: string} | undefined;
  /** Opened by a screen that wants a picture. */
  EditImage:
    | {
        /** What it is for: a photo that isn't sent yet is kept under it. */
        name: string;
        /** The picture to begin with; without one the seller chooses at once. */
        imageURI?: string;
        /** In bytes. */
        maxFileSize: number;
        /** Where the finished picture is sent, below the mobile API. */
        uploadPath: string;
        onUploadComplete: (reply: PictureReply) => void;
      }
    | undefined;
  CustomerFeedbackInsights: {page?: string; listingState?: string} | undefined;
};

/** All that a seller does with products, old and new. */
export const listings: Area<ListingsScreens> = {
  shows: ['listings', 'drafts', 'approvals', 'questions'],
  path: 'listings',
  screens: {
    ListingsSummary: {
      title: 'Listings',
      path: '',
      load: () => import('@/features/listings/home/ListingsSummaryScreen'),
    },
    ListingsList: {
      title: 'Listings',
      path: 'listingsList',
      load: () => import('@/features/listings/list/ListingsListScreen'),
    },
    ListingDetails: {
      title: 'Listing',
      path: 'detail',
      load: () => import('@/features/listings/details/ListingDetailsScreen'),
    },
    BrandApprovalForm: {
      title: 'Brand Approval',
      path: 'brandApprovalForm',
      animation: 'slide_from_bottom',
      load: () => import('@/features/approvals/apply/ApplicationScreen'),
    },
    ListingsHomeSearch: {
      title: 'Search Listings',
      load: () => import('@/features/listings/search/ListingsHomeSearchScreen'),
    },
    StartSelling: {
      title: 'Start Selling',
      load: () => import('@/features/catalogue/sell/StartSellingScreen'),
    },
    DraftSubmitSuccess: {
      title: 'Draft Submitted',
      load: () => import('@/features/catalogue/sell/SubmittedScreen'),
    },
    DraftCreateSuccess: {
      title: 'Draft Created',
      load: () => import('@/features/drafts/created/DraftCreatedScreen'),
    },
    HSNRecommendations: {
      title: 'HSN Codes',
      load: () => import('@/features/catalogue/codes/HSNRecommendationScreen'),
    },
    TaxRecommendations: {
      title: 'Tax Codes',
      load: () => import('@/features/catalogue/codes/TaxRecommendationScreen'),
    },
    EditListing: {
      title: 'Edit Listing',
      load: () => import('@/features/listings/edit/EditListingScreen'),
    },
    CategorySearch: {
      title: 'Search Categories',
      path: 'categorySearch',
      load: () => import('@/features/catalogue/search/CategorySearchScreen'),
    },
    OSNDetails: {
      title: 'Product',
      path: 'osnDetail',
      load: () => import('@/features/catalogue/product/ProductDetailsScreen'),
    },
    OSNSearch: {
      title: 'Search Products',
      load: () => import('@/features/catalogue/products/OSNSearchScreen'),
    },
    ISBNScanner: {
      title: 'Scan ISBN',
      load: () => import('@/features/catalogue/search/ISBNScannerScreen'),
    },
    SettlementCalculator: {
      title: 'Settlement Calculator',
      animation: 'slide_from_bottom',
      load: () => import('@/features/listings/settlement/SettlementCalculatorScreen'),
    },
    SettlementCalculatorForm: {
      title: 'Settlement Calculator',
      load: () => import('@/features/listings/settlement/SettlementCalculatorFormScreen'),
    },
    SuperCategory: {
      title: 'Categories',
      path: 'superCategory',
      load: () => import('@/features/catalogue/categories/SuperCategoryScreen'),
    },
    CatalogIntro: {
      title: 'Create a New Listing',
      load: () => import('@/features/catalogue/intro/CatalogIntroScreen'),
    },
    ListingVerticalSearch: {
      title: 'Search Verticals',
      load: () => import('@/features/catalogue/verticalSearch/VerticalSearchScreen'),
    },
    VerticalApproval: {
      title: 'Vertical Approval',
      load: () => import('@/features/catalogue/vertical/VerticalApprovalScreen'),
    },
    BrandApprovalCheck: {
      title: 'Brand Approval',
      path: 'brandApprovalCheck',
      load: () => import('@/features/catalogue/brand/BrandApprovalCheckScreen'),
    },
    Draft: {
      title: 'Draft',
      path: 'draft',
      load: () => import('@/features/drafts/draft/DraftScreen'),
    },
    ProductRequestSearch: {
      title: 'Search Product Requests',
      load: () => import('@/features/drafts/productRequests/ProductRequestSearchScreen'),
    },
    OffStoreListing: {
      title: 'Product Requests',
      load: () => import('@/features/drafts/productRequests/OffStoreListingScreen'),
    },
    EditImage: {
      title: 'Edit Image',
      load: () => import('@/features/drafts/editImage/EditImageScreen'),
    },
    CustomerFeedbackInsights: {
      title: 'Customer Feedback',
      path: 'customerFeedbackInsights',
      load: () => import('@/features/dashboardPages/DashboardScreen'),
    },
  },
};
