export {useImagePreview} from './useImagePreview';
