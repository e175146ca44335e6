export {ListingsHelp} from './ListingsHelp';
export {ListingsMenu} from './ListingsMenu';
