import {registerPage} from '@/runtime/analytics';

export const tracker = registerPage('Listings', 'Draft');

export const targets = {
  TUTORIAL: 'Three_Dot_Menu_Tutorial',
  SAVE: {
    DRAFT: 'SAVE_DRAFT',
    SEND_QC: 'SEND_QC',
    UPLOAD_PHOTO: 'UPLOAD_PHOTO',
    SEND_QC_EDIT: 'SEND_QC_EDIT',
    SEND_QC_CREATE: 'SEND_QC_CREATE',
  },
  SAVE_EXIT: 'Save_and_exit',
  DISCARD: 'Discard',
} as const;
