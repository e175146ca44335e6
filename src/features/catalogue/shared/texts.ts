export const SOMETHING_WRONG = 'Something went wrong. Please try again later';
