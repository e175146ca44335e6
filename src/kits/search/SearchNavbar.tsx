import {type ReactElement, type Ref, useImperativeHandle, useRef} from 'react';
import {StyleSheet, type TextInput, type TextInputProps} from 'react-native';
import {ChevronLeft, CloseIcon} from '@/ui/icons';
import {TextBox} from '@/ui/inputs';
import {Page} from '@/ui/page';
import {OvColors} from '@/ui/theme';

interface SearchNavbarProps extends TextInputProps {
  ref?: Ref<TextInput>;
  value: string;
  onBackPress: () => void;
  /** Offers a cross while there is a text. */
  onClear?: () => void;
  /** Stands at the right end, for a scan or a spoken search. */
  Icon?: ReactElement | null;
}

/** A search field in the place of a screen's navbar. */
export function SearchNavbar({
  ref,
  value,
  onBackPress,
  onClear,
  Icon,
  style,
  ...rest
}: SearchNavbarProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const clear = () => {
    input.current?.focus();
    onClear?.();
  };
  return (
    <Page.Navbar noPadding style={styles.bar}>
      <ChevronLeft color={OvColors.Blue} touchableStyle={styles.slot} onPress={onBackPress} />
      <TextBox
        role="searchbox"
        returnKeyType="search"
        autoFocus
        autoCorrect={false}
        {...rest}
        ref={input}
        value={value}
        style={[styles.input, style]}
      />
      {value !== '' && onClear && (
        <CloseIcon
          aria-label="Clear"
          color={OvColors.Gray4}
          touchableStyle={styles.slot}
          onPress={clear}
        />
      )}
      {Icon}
    </Page.Navbar>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 56,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  slot: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
  // A browser's text box would not shrink by itself.
  input: {flex: 1, minWidth: 0, height: '100%', fontSize: 16},
});
