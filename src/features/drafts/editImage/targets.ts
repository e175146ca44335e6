/*
 * Holds the tracker and the target names under which the photo editor reports its clicks.
 */
import {registerPage} from '@/runtime/analytics';

export const tracker = registerPage('', '');

export const targets = {
  UPLOAD_OPTIONS: {gallery: 'gallery', camera: 'camera'},
  IMAGE_PICK: 'image_pick',
  IMAGE_UPLOAD: 'image_upload',
  RETAKE: 'retake',
  ROTATE: 'rotate',
} as const;
