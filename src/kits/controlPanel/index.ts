export {ControlPanel} from './ControlPanel';
export {type ControlPanelKey, type ControlPanelTileData} from './tiles';
