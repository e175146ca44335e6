import {registerPage} from '@/runtime/analytics';

export const targets = {DISCARD: 'Discard', HELP: 'Help'};

export const tracker = registerPage('TVG', 'Draft');

export const formTargets = {
  SUBMIT: 'Submit_v1',
  KNOW_MORE: 'Know_More',
  DATA_MISSING: 'Data_Missing',
};

export const formTracker = registerPage('TVG', 'Draft_Form');

export const uploadTargets = {
  IMAGE_PREVIEW: 'Image_Preview',
  CAMERA: 'Camera',
  GALLERY: 'Gallery',
  DOCUMENT: 'Document',
};

export const uploadTracker = registerPage('TVG', 'Draft_Form_Upload');
