import {type ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {CardLayout} from '@/ui/display';
import {WithPress} from '@/ui/layout';
import {Shadow} from '@/ui/theme';

// It leads to another screen.
const PressableCard = WithPress(CardLayout, () => ({role: 'link'}));

export const PaymentCard = ({style, ...rest}: ComponentProps<typeof PressableCard>) => (
  <PressableCard {...rest} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: {marginHorizontal: 12, boxShadow: `2px 1px 2px ${Shadow.CardShadow}`},
});
