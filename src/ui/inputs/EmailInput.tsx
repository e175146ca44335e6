/*
 * A labelled input with the clearing cross on, unless the caller's props say otherwise.
 */
import {LabelledInput, type LabelledInputProps} from './LabelledInput';

export const EmailInput = (props: LabelledInputProps) => <LabelledInput clearable {...props} />;
