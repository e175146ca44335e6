export {updateDCSConfig, useDCSConfig, useNavigationState} from './flags';
