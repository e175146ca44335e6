export {VoiceIcon, VoiceSearch} from './VoiceSearch';
