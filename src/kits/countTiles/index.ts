export {CountTiles} from './CountTiles';
