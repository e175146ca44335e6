import thin from '../../../assets/fonts/web/InterDisplay-Thin.woff2';
import extraLight from '../../../assets/fonts/web/InterDisplay-ExtraLight.woff2';
import light from '../../../assets/fonts/web/InterDisplay-Light.woff2';
import regular from '../../../assets/fonts/web/InterDisplay-Regular.woff2';
import medium from '../../../assets/fonts/web/InterDisplay-Medium.woff2';
import semiBold from '../../../assets/fonts/web/InterDisplay-SemiBold.woff2';
import bold from '../../../assets/fonts/web/InterDisplay-Bold.woff2';
import extraBold from '../../../assets/fonts/web/InterDisplay-ExtraBold.woff2';
import black from '../../../assets/fonts/web/InterDisplay-Black.woff2';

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
    src: url(${address}) format('woff2');
    font-weight: 100 900;
    font-display: swap;
  }`,
);
const sheet = document.createElement('style');
sheet.textContent = rules.join('\n');
document.head.append(sheet);

/** The face, and what stands in for it until it has arrived. */
export const fontStack = (face: string) => `${face}, system-ui, sans-serif`;
