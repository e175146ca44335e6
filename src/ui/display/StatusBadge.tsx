import {StyleSheet, View, type ViewProps} from 'react-native';
import {Text, type TextProps} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';

export enum ISSUE_STATUS {
  FAILURE,
  INFO,
  SUCCESS,
  WARN,
}

const styles = StyleSheet.create({
  badge: {borderRadius: 2, borderWidth: 1, paddingHorizontal: 8, paddingVertical: 2},
  [ISSUE_STATUS.FAILURE]: {backgroundColor: '#FFEFEE', borderColor: '#FFD5D3'},
  [ISSUE_STATUS.INFO]: {backgroundColor: '#FAFBFC', borderColor: '#DCDDDD'},
  [ISSUE_STATUS.SUCCESS]: {backgroundColor: 'rgb(229,245,237)', borderColor: '#ACDFC8'},
  [ISSUE_STATUS.WARN]: {backgroundColor: '#FEF6EA', borderColor: '#FFE2B8'},
});

interface StatusBadgeProps extends ViewProps {
  type?: ISSUE_STATUS;
}

const BadgeText = (props: TextProps) => (
  <Text type={TextType.CAPTION} color={OvColors.Black} {...props} />
);

const Badge = ({type = ISSUE_STATUS.INFO, style, children, ...rest}: StatusBadgeProps) => (
  <View {...rest} style={[styles.badge, styles[type], style]}>
    {typeof children === 'string' ? <BadgeText>{children}</BadgeText> : children}
  </View>
);

/**
 * The state of a listing, an order, a campaign ... as a small coloured box. It holds a text, or a
 * `StatusBadge.Text` where that has a look of its own or stands beside a picture.
 */
export const StatusBadge = Object.assign(Badge, {Text: BadgeText});
