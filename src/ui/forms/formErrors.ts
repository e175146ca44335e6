import {snackbar} from '../overlays/snackbar';

export const CHECK_ERRORS = 'Please check the errors in the form';

/** Where a form can't be sent yet: its fields say what is wrong with them. */
export const tellFormErrors = () => snackbar.show({text: CHECK_ERRORS, error: null});
