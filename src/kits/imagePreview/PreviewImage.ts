export interface PreviewImage {
  sourceURL: string;
  /** Without it the strip shows the picture itself. */
  thumbnailSourceURL?: string;
}
