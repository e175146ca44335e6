import {StyleSheet, View} from 'react-native';
import {styled} from '../layout/styled';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';

const styles = StyleSheet.create({
  strip: {
    padding: 12,
    backgroundColor: 'rgba(0, 0, 0, 0)',
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  text: {fontSize: 14, lineHeight: 24, color: '#3f3f3f'},
});

/** The strip above a list or one of its sections. */
export const ListHeader = Object.assign(styled(View, styles.strip, 'ListHeader'), {
  Text: styled(Text, styles.text, 'ListHeader.Text'),
});
