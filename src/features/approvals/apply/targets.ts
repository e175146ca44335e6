import {registerPage} from '@/runtime/analytics';

export const targets = {
  UPLOAD: 'Attachement_Upload',
  UPLOAD_SUCCESS: 'Attachement_Upload_Success',
  UPLOAD_FAIL: 'Attachement_Upload_Fail',
  SUBMIT: 'Submit',
  SUBMIT_SUCCESS: 'Submit_Success',
  SUBMIT_FAIL: 'Submit_Fail',
};

export const tracker = registerPage('Listings', 'Brand_Approval_Form');
