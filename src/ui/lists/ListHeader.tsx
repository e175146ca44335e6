import {StyleSheet, View} from 'react-native';
import {CommonStyles} from '../layout/commonStyles';
import {styled} from '../layout/styled';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';

const styles = StyleSheet.create({
  strip: {
    backgroundColor: 'rgba(0, 0, 0, 0)',
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  text: {fontSize: 14, lineHeight: 24, color: '#3f3f3f'},
});

/** The strip above a list or one of its sections. */
export const ListHeader = Object.assign(
  styled(View, [styles.strip, CommonStyles.containerPadding], 'ListHeader'),
  {Text: styled(Text, styles.text, 'ListHeader.Text')},
);
