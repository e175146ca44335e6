import {StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {OvColors, OvTextColor} from '@/ui/theme';
import {type CardCategory, type DynamicProps} from '../records';

interface RowState {
  isActive: boolean;
  isHorizontal: boolean;
  look: DynamicProps;
}

interface RowStyles {
  box: ViewStyle;
  left?: ViewStyle;
  title?: TextStyle;
}

const grows: ViewStyle = {flexGrow: 1, flexShrink: 1};

const plain: RowStyles = {box: {minHeight: 48, paddingHorizontal: 12}, left: grows};

const looks: Record<CardCategory, (state: RowState) => RowStyles> = {
  EMPTY: () => plain,
  TILE: () => plain,
  TILEWITHPROPS: ({isHorizontal}) => ({
    box: {
      minHeight: 42,
      margin: 12,
      marginBottom: 16,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: OvColors.Gray,
      backgroundColor: OvColors.Gray7,
    },
    left: {...grows, flexBasis: isHorizontal ? '38%' : 'auto'},
  }),
  HTILE: ({isActive}) => ({
    box: {
      minHeight: 37,
      marginVertical: 6,
      // Three tabs fit side by side on the narrowest phones.
      paddingHorizontal: 18,
      borderRadius: 8,
      backgroundColor: isActive ? OvColors.Blue : undefined,
    },
    title: {
      fontSize: 14,
      fontWeight: isActive ? '600' : '500',
      color: isActive ? OvColors.White : OvTextColor.BlackSolidGray,
    },
  }),
  DYNAMICTILE: ({isHorizontal, look}) => ({
    box: {
      minHeight: 32,
      marginVertical: 8,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: look.color ?? OvColors.Gray,
      backgroundColor: look.color ?? OvColors.Gray7,
    },
    left: isHorizontal ? {flexShrink: 1} : grows,
    title: {fontWeight: '300', color: look.fontColor ?? OvTextColor.BlackSolidGray},
  }),
};

/** How the row tiles of a card look. */
export function rowStyles(type: CardCategory, state: RowState): RowStyles {
  const {title, ...look} = looks[type](state);
  return {...look, title: {...styles.title, ...title}};
}

const styles = StyleSheet.create({
  title: {flexShrink: 1, fontSize: 13, lineHeight: 18, color: OvTextColor.BlackSolidGray},
});
