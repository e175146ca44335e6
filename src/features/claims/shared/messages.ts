export const CAMERA_REASON = 'Provide permission to capture images to Claim TVG';
export const DNE_UNSUPPORTED_ERROR_MSG =
  'This is a DO NOT EXPECT RETURN case. The feature will soon be available on mobile.';
export const ITEM_NOT_FOUND = 'No record found.\nPlease check the id and search again.';
export const UNEXPECTED_ERROR_MSG = 'Unexpected error occurred. Please try again after some time';
