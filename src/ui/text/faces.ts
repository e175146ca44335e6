import type {TextStyle} from 'react-native';
import {fontStack} from './fontFiles';

type Weight = TextStyle['fontWeight'];

const regular = 'InterDisplay-Regular';
const semiBold = 'InterDisplay-SemiBold';

const faces: Record<string, string> = {
  '100': 'InterDisplay-Thin',
  '200': 'InterDisplay-ExtraLight',
  '300': 'InterDisplay-Light',
  '400': regular,
  normal: regular,
  '500': 'InterDisplay-Medium',
  '600': semiBold,
  '700': 'InterDisplay-Bold',
  bold: 'InterDisplay-Bold',
  '800': 'InterDisplay-ExtraBold',
  '900': 'InterDisplay-Black',
};

/** The face of a weight in the look with bottom tabs. */
export const getFontFamily = (weight?: Weight): string =>
  fontStack(faces[String(weight)] ?? regular);

const drawerBold: Weight[] = ['500', '600', '700', 'bold', '800', '900'];

/** The drawer look has two faces only, and takes a weight given as a number for regular. */
export const getFontFamilyFromWeight = (weight?: Weight): string =>
  fontStack(drawerBold.includes(weight) ? semiBold : regular);
