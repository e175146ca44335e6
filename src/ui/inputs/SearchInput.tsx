/*
 * A grey field in the role of a search box. Its cross depends on the value alone, not on focus,
 * and the caller's props come last, so they can replace the icons.
 */
import {SearchIcon} from '../icons/glyphs';
import {OvColors} from '../theme/colours';
import {ClearButton} from './ClearButton';
import {TextField, type TextFieldProps} from './TextField';

export const SearchInput = (props: TextFieldProps) => (
  <TextField
    role="searchbox"
    LeftIcon={<SearchIcon color={OvColors.Gray4} style={{marginRight: 4}} />}
    RightIcon={
      !!props.value && (
        <ClearButton color={OvColors.Gray4} onPress={() => props.onChangeText?.('')} />
      )
    }
    {...props}
  />
);
