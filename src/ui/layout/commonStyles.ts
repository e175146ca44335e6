import {Dimensions, Platform, StyleSheet} from 'react-native';
import {OvColors} from '../theme/colours';
import {Dimens} from '../theme/dimensions';

const windowAtStart = Dimensions.get('window');

export const CommonStyles = StyleSheet.create({
  fullWidth: {width: windowAtStart.width},
  fullHeight: {height: windowAtStart.height},
  errMsg: {color: OvColors.CoralDark},
  containerPadding: {padding: Dimens.Keyline12},
  containerPaddingHorz: {paddingHorizontal: Dimens.Keyline12},
  containerPaddingVert: {paddingVertical: Dimens.Keyline12},
  containerMargin: {margin: Dimens.Keyline12},
  containerMarginHorz: {marginHorizontal: Dimens.Keyline12},
  containerMarginVert: {marginVertical: Dimens.Keyline12},
  rightMargin: {marginRight: Dimens.Keyline12},
  leftMargin: {marginLeft: Dimens.Keyline12},
});

export const cardStyles = StyleSheet.create({
  fullHeight: {flex: 1},
  cardShadow: {
    ...Platform.select({
      ios: {
        shadowColor: '#000000',
        shadowOpacity: 0.3,
        shadowRadius: 1.5,
        shadowOffset: {width: 1, height: 1},
      },
      android: {elevation: 5},
    }),
  },
});
