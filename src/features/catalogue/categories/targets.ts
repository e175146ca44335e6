import {registerPage} from '@/runtime/analytics';

export const targets = {
  SEARCH: 'SEARCH',
  YOUR_VERTICAL: 'YOUR_VERTICAL',
  CATEGORY_DRAWER: 'CATEGORY_DRAWER',
  ALL_CATEGORIES_VERTICAL: 'ALLCATEGORY_VERTICAL',
  ALL_CATEGORIES: 'ALL_CATEGORIES',
};

export const menuTargets = {
  support: 'ALL_CATEGORIES_Contact Support',
  feedback: 'ALL_CATEGORIES_Feedback',
  help: 'HELP',
  rating: (event: string) =>
    event === 'Ignored' ? 'ALL_CATEGORIES_IGNORED' : `ALL_CATEGORIES_RATING_${event}`,
};

export const tracker = registerPage('Listings', 'SUPER_CATEGORY');
