import {registerPage} from '@/runtime/analytics';

/** Followed by the title of the section. */
export const SECTION = 'Section_Index';

export const tracker = registerPage('Listings', 'Brand_Approval_Details');
