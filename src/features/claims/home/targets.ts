import {registerPage} from '@/runtime/analytics';

/** A row of the counts reports its bucket. */
export const targets = {SEARCH: 'Search', CREATE: 'Create', HELP: 'Help'};

export const tracker = registerPage('TVG', 'Home');
