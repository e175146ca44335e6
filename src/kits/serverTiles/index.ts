export {CardRenderer} from './CardRenderer';
export {type CardConfig} from './records';
export {cardTileTracker} from './cardTileTracker';
