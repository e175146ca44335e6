export {Button, type ButtonProps} from './Button';
export {FloatingButton} from './FloatingButton';
export {Ratings} from './Ratings';
export {SimpleButton} from './SimpleButton';
