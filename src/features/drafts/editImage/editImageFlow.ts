import {createStore} from '@/runtime/storage';

/** What a screen wants of the photo editor. */
export interface EditImageFlow {
  /** The picture to begin with; without one the seller chooses at once. */
  imageURI?: string;
  /** In bytes. */
  maxFileSize: number;
  /** Where the finished picture is sent, below the mobile API. */
  uploadPath: string;
  /** Hears what the server answered to the picture. */
  onUploadComplete: (reply: unknown) => void;
}

/** Set before the editor opens: a route's own parameters may hold no function. */
export const editImageFlow = createStore<Partial<EditImageFlow>>({});
