export {ListingsMenu} from './ListingsMenu';
