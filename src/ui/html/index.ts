export {extractTextFromHTML} from './extractTextFromHTML';
export {RenderHTML} from './RenderHTML';
