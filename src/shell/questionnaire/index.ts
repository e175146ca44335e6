export {Questionnaires} from './Questionnaires';
