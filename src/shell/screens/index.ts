export {AreaStack} from './AreaStack';
export {LazyPiece} from './LazyPiece';
export {LazyScreen, loadScreen} from './LazyScreen';
export {ScreenNet} from './ScreenNet';
export {screenOf} from './screenOf';
