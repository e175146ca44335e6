import thin from '../../../assets/fonts/InterDisplay-Thin.ttf';
import extraLight from '../../../assets/fonts/InterDisplay-ExtraLight.ttf';
import light from '../../../assets/fonts/InterDisplay-Light.ttf';
import regular from '../../../assets/fonts/InterDisplay-Regular.ttf';
import medium from '../../../assets/fonts/InterDisplay-Medium.ttf';
import semiBold from '../../../assets/fonts/InterDisplay-SemiBold.ttf';
import bold from '../../../assets/fonts/InterDisplay-Bold.ttf';
import extraBold from '../../../assets/fonts/InterDisplay-ExtraBold.ttf';
import black from '../../../assets/fonts/InterDisplay-Black.ttf';

const files = {
  'InterDisplay-Thin': thin,
  'InterDisplay-ExtraLight': extraLight,
  'InterDisplay-Light': light,
  'InterDisplay-Regular': regular,
  'InterDisplay-Medium': medium,
  'InterDisplay-SemiBold': semiBold,
  'InterDisplay-Bold': bold,
  'InterDisplay-ExtraBold': extraBold,
  'InterDisplay-Black': black,
};

// The browser fetches a face when a text first needs it, and shows that text meanwhile. Each face
// claims every weight, or a style's weight would be drawn as a second, false bold.
const rules = Object.entries(files).map(
  ([face, address]) => `@font-face {
    font-family: ${face};
    src: url(${address}) format('truetype');
    font-weight: 100 900;
    font-display: swap;
  }`,
);
const sheet = document.createElement('style');
sheet.textContent = rules.join('\n');
document.head.append(sheet);

/** The face, and what stands in for it until it has arrived. */
export const fontStack = (face: string) => `${face}, system-ui, sans-serif`;
