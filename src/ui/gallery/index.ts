export {Gallery} from './Gallery';
