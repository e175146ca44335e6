import {orvantaPalette, OvColors, OvTextColor} from '@/ui/theme';
import {getAmountColor, getNegativeValueTextColor} from './amounts';

test('what is taken from the seller has another colour than what is paid', () => {
  const {RED_DARK, GREEN_DARK} = orvantaPalette;
  expect([-0.01, 0, 12.5].map(getAmountColor)).toEqual([RED_DARK, GREEN_DARK, GREEN_DARK]);
  const {CoralDark} = OvColors;
  const {BlackPrimary} = OvTextColor;
  const sent = ['₹-12', -5, '1,250.00', 0];
  const colors = [CoralDark, CoralDark, BlackPrimary, BlackPrimary];
  expect(sent.map(getNegativeValueTextColor)).toEqual(colors);
});
