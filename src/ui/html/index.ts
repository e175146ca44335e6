export {extractTextFromHTML} from './extractTextFromHTML';
export {readHtml} from './readHtml';
export {HtmlBlock, RenderHTML} from './RenderHTML';
