export {ftueStorage} from './ftueStorage';
export {tourSteps, type TutorialStep} from './tour';
export {TutorialView, withTutorialView} from './TutorialView';
export {type TutorialProps, withTutorial} from './withTutorial';
