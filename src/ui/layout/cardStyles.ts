import {Platform, StyleSheet} from 'react-native';

export const cardStyles = StyleSheet.create({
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
