import {registerPage} from '@/runtime/analytics';

export const SEARCH_AGAIN = 'Search_Again';

export const tracker = registerPage('Listings', 'Brand_Approval_Search');
