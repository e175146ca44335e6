export {type CountTile, CountTiles} from './CountTiles';
