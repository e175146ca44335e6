export {ImagePreviewContainer} from './ImagePreviewContainer';
export {type PreviewImage} from './PreviewImage';
export {useImagePreview} from './useImagePreview';
