import {type ReturnLine, type RiskProfile} from '@/features/claims';
import {type Area} from './area';

/** All that is asked for anew of a return that was picked. */
interface PickedReturn {
  order_item_id?: string | null;
}

export type ClaimsScreens = {
  TVGHome: undefined;
  TVGSearchIssue: {riskProfile?: RiskProfile | null} | undefined;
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
      load: async () => (await import('@/features/claims/home/ClaimsHomeScreen')).ClaimsHomeScreen,
    },
    TVGSearchIssue: {
      title: 'Search Claims',
      load: async () => (await import('@/features/claims/find/FindClaimScreen')).FindClaimScreen,
    },
    TVGTicketList: {
      title: 'Claims',
      load: async () => (await import('@/features/claims/list/ClaimListScreen')).ClaimListScreen,
    },
    TVGTicketDetails: {
      title: 'Claim',
      load: async () =>
        (await import('@/features/claims/details/ClaimDetailsScreen')).ClaimDetailsScreen,
    },
    TVGScanner: {
      title: 'New TVG Claim',
      load: async () =>
        (await import('@/features/claims/scanner/ReturnScannerScreen')).ReturnScannerScreen,
    },
    TVGSuggestion: {
      title: 'New TVG Claim',
      load: async () =>
        (await import('@/features/claims/suggestions/SuggestionsScreen')).SuggestionsScreen,
    },
    TVGSearchReturn: {
      title: 'Search Returns',
      load: async () => (await import('@/features/claims/find/FindReturnScreen')).FindReturnScreen,
    },
    TVGValidation: {
      title: 'New TVG Claim',
      load: async () =>
        (await import('@/features/claims/check/EligibilityScreen')).EligibilityScreen,
    },
    TVGDraft: {
      title: 'New TVG Claim',
      load: async () => (await import('@/features/claims/draft/ClaimDraftScreen')).ClaimDraftScreen,
    },
    TVGImagePreview: {
      title: 'Image Preview',
      load: async () =>
        (await import('@/features/claims/preview/ImagePreviewScreen')).ImagePreviewScreen,
    },
  },
};
