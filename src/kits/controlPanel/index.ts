export {ControlPanel} from './ControlPanel';
export {type ControlPanelTileData} from './tiles';
