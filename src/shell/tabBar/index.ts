export {BottomTabs, TAB_BAR_HEIGHT} from './BottomTabs';
