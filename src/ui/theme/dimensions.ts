/**
 * Holds the distances, borders and text sizes that styles share. The keylines are the base:
 * `Dimens` copies them, `AppDimens` picks from `Dimens`, and `appDimensions` gathers both, so each
 * constant must stand below those it reads.
 */
const keylines = {
  Keyline2: 2,
  Keyline4: 4,
  Keyline6: 6,
  Keyline8: 8,
  Keyline12: 12,
  Keyline16: 16,
  Keyline20: 20,
  Keyline24: 24,
  Keyline32: 32,
  Keyline48: 48,
} as const;

export const Dimens = {
  ...keylines,
  CardBorderRadius: 2,
  CardElevation: 2,
  LabelBorderRadius: 4,
  Divider: 1,
  divideWidth: 220,
} as const;

/**
 * A changed keyline travels on: `Keyline12` sets `Padding` to 12 here and in `appDimensions`, and
 * `Keyline8` sets `Margin` to 8.
 */
export const AppDimens = {
  BorderWidth: 1,
  Padding: Dimens.Keyline12,
  Margin: Dimens.Keyline8,
  SelectedBorderwidth: 2,
} as const;

export const appDimensions = {
  spacing: keylines,
  borders: {width: AppDimens.BorderWidth},
  Padding: AppDimens.Padding,
  Margin: AppDimens.Margin,
} as const;

/** For styles that set a size of their own. Named texts take theirs from `TextType`. */
export const OvTextSize = {
  Display5: 200,
  Display4: 112,
  Display3: 56,
  Display2: 45,
  Display1: 34,
  HeadLine: 28,
  Title: 20,
  Subtitle: 18,
  Subhead: 16,
  Body: 14,
  Caption: 12,
  CaptionSmall: 11,
  Button: 14,
} as const;
