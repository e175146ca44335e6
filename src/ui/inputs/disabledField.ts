/*
 * Text and icons of a disabled field share one colour.
 */
import {OvTextColor} from '../theme/colours';

export const disabledFieldTextColor = OvTextColor.BlackPrimaryDisabled;
export const disabledFieldIconColor = OvTextColor.BlackPrimaryDisabled;
