export {ShowDebugBtn} from './ShowDebugBtn';
