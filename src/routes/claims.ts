import {type ReturnLine} from '@/features/claims';
import {type Area} from './area';

/** What a return that was picked is known again by. */
interface PickedReturn {
  order_item_id?: string | null;
  return_id?: string | null;
  /** Its label was read. */
  isScanned?: boolean;
}

export type ClaimsScreens = {
  TVGHome: undefined;
  TVGSearchIssue: undefined;
  TVGTicketList: {status?: string; label?: string} | undefined;
  TVGTicketDetails: {claimId: string};
  TVGScanner: undefined;
  TVGSuggestion: undefined;
  TVGSearchReturn: undefined;
  TVGValidation: {returnDetails: PickedReturn};
  TVGDraft: {returnDetails: ReturnLine};
  TVGImagePreview: {
    uri: string;
    actions?: {uploadImage?: () => void; deleteImage?: () => void; downloadImage?: () => void};
  };
};

/** Claims for what came back broken, or not at all. */
export const claims: Area<ClaimsScreens> = {
  shows: ['claims'],
  path: 'tvg',
  screens: {
    TVGHome: {
      title: 'TVG Claims',
      path: '*',
      load: () => import('@/features/claims/home/ClaimsHomeScreen'),
    },
    TVGSearchIssue: {
      title: 'Search Claims',
      load: () => import('@/features/claims/find/FindClaimScreen'),
    },
    TVGTicketList: {
      title: 'Claims',
      load: () => import('@/features/claims/list/ClaimListScreen'),
    },
    TVGTicketDetails: {
      title: 'Claim',
      load: () => import('@/features/claims/details/ClaimDetailsScreen'),
    },
    TVGScanner: {
      title: 'New TVG Claim',
      load: () => import('@/features/claims/scanner/ReturnScannerScreen'),
    },
    TVGSuggestion: {
      title: 'New TVG Claim',
      load: () => import('@/features/claims/suggestions/SuggestionsScreen'),
    },
    TVGSearchReturn: {
      title: 'Search Returns',
      load: () => import('@/features/claims/find/FindReturnScreen'),
    },
    TVGValidation: {
      title: 'New TVG Claim',
      load: () => import('@/features/claims/check/EligibilityScreen'),
    },
    TVGDraft: {
      title: 'New TVG Claim',
      load: () => import('@/features/claims/draft/ClaimDraftScreen'),
    },
    TVGImagePreview: {
      title: 'Image Preview',
      load: () => import('@/features/claims/preview/ImagePreviewScreen'),
    },
  },
};
