export {useInappUpdate} from './useInappUpdate';
