export {DebugHome} from './DebugHome';
