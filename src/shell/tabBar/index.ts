export {BottomTabs} from './BottomTabs';
