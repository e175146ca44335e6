export {HelpContentHandler} from './HelpContentHandler';
export {ModalWithHelpContent} from './ModalWithHelpContent';
