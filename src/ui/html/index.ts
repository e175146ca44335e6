export {extractTextFromHTML} from './extractTextFromHTML';
export {readHtml} from './readHtml';
export {RenderHTML} from './RenderHTML';
