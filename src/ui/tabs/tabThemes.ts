import {StyleSheet} from 'react-native';
import {OvColors} from '../theme/colours';
import {appDimensions} from '../theme/dimensions';

export type TabTheme = 'primary' | 'secondary' | 'inverted';

const roundedIndicator = {
  height: 4,
  borderTopLeftRadius: 4,
  borderTopRightRadius: 4,
  backgroundColor: OvColors.Blue,
};

const themes = {
  primary: {
    activeColor: OvColors.White,
    style: StyleSheet.create({
      bar: {backgroundColor: OvColors.Blue},
      indicator: {height: 2, backgroundColor: OvColors.White},
      title: {color: OvColors.White},
      focusedTitle: {color: OvColors.White},
      focusedCount: {backgroundColor: OvColors.White},
      focusedCountText: {color: OvColors.Blue},
    }),
  },
  secondary: {
    activeColor: OvColors.Blue,
    style: StyleSheet.create({
      bar: {
        backgroundColor: OvColors.Gray7,
        borderBottomWidth: appDimensions.borders.width,
        borderBottomColor: '#DFE1E5',
      },
      indicator: roundedIndicator,
      title: {color: OvColors.Black},
      focusedTitle: {color: OvColors.Blue},
      focusedCount: {backgroundColor: OvColors.Blue},
      focusedCountText: {color: OvColors.White},
    }),
  },
  inverted: {
    activeColor: OvColors.Blue,
    style: StyleSheet.create({
      bar: {
        backgroundColor: OvColors.White,
        elevation: 0,
        borderBottomWidth: 1,
        borderBottomColor: OvColors.GrayBottomBorder,
      },
      indicator: roundedIndicator,
      title: {color: OvColors.Blue},
      focusedTitle: {color: OvColors.Blue},
      focusedCount: {backgroundColor: OvColors.Blue},
      focusedCountText: {color: OvColors.White},
    }),
  },
};

export const getTheme = (theme: TabTheme = 'primary') => themes[theme];
