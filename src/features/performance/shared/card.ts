import {type ViewStyle} from 'react-native';
import {cardStyles} from '@/ui/layout';
import {Dimens, OvColors} from '@/ui/theme';

export const card: ViewStyle = {
  borderRadius: Dimens.CardBorderRadius,
  backgroundColor: OvColors.White,
  ...cardStyles.cardShadow,
};
