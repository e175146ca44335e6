import {type ViewStyle} from 'react-native';
import {orvantaPalette} from '../theme/palette';

/** Tiles keep their distance to what follows, so that a group of them can wrap. */
export const frame = (size: number): ViewStyle => ({
  width: size,
  height: size,
  marginRight: 12,
  marginBottom: 12,
  borderWidth: 1,
  borderRadius: 2,
  borderColor: orvantaPalette.GREY_DARK,
});
