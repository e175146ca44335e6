import {registerPage} from '@/runtime/analytics';

export const targets = {
  Next: 'Confirm_And_Next',
  ApplyApproval: 'ApplyApproval',
  Favorite: 'Favorite_add',
  UnFavorite: 'Favorite_remove',
};

export const tracker = registerPage('Listings', 'VerticalApproval');
