import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {SearchIcon} from '../icons/glyphs';
import {Touchable} from '../layout/Touchable';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';

interface SearchBarDummyProps {
  onPress: () => void;
  placeholder?: string;
  /** Drawn at the right end. */
  altIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<ViewStyle>;
}

/** Looks like a search box, and leads to the screen that has one. */
export function SearchBarDummy({
  onPress,
  placeholder = 'Search ...',
  altIcon,
  style,
  inputStyle,
}: SearchBarDummyProps) {
  const hasBottomTabs = useHasBottomTabs();
  return (
    <View style={[styles.strip, hasBottomTabs && styles.aboveTabs, style]}>
      <Touchable
        accessibilityLabel={placeholder}
        onPress={onPress}
        style={[styles.box, inputStyle]}
        pressedStyle={styles.pressed}>
        <Row justify="space-between">
          <Row style={styles.hint}>
            <SearchIcon color={OvColors.Gray4} style={styles.icon} />
            <Text type={TextType.CAPTION} color={OvColors.Gray4} style={styles.hint}>
              {placeholder}
            </Text>
          </Row>
          {altIcon}
        </Row>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 56,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: OvColors.Blue,
  },
  aboveTabs: {backgroundColor: '#F4F4F4'},
  box: {
    flexGrow: 1,
    justifyContent: 'center',
    padding: 8,
    borderRadius: 4,
    backgroundColor: OvColors.White,
  },
  pressed: {opacity: 0.8},
  hint: {flexShrink: 1},
  icon: {marginRight: 8},
});
