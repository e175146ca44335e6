export {RenderHTML} from './RenderHTML';
