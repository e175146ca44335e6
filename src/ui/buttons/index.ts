export {Button, type ButtonProps} from './Button';
export {Ratings} from './Ratings';
export {SimpleButton} from './SimpleButton';
