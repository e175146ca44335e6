import {Field} from '../inputs/Field';
import {InputLayout} from '../inputs/FieldLayout';
import {SearchInput} from '../inputs/SearchInput';
import {TextField} from '../inputs/TextField';

/** What a form is laid out with. */
export const FormKit = {Field, Input: TextField, SearchInput, InputLayout};
