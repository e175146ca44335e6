/*
 * Maps a theme to the styles of each button, looked up first by variant and then by colour.
 * Colours come mostly from the theme's groups, a few from fixed palettes, so the table has to be
 * built again for another theme. The record types make every variant and colour pair present,
 * while a look may leave out the styles it has no use for.
 */
import type {TextStyle, ViewStyle} from 'react-native';
import {OvColors, OvTextColor} from '../theme/colours';
import type {Theme} from '../theme/themes';

export type ButtonVariant = 'contained' | 'outline' | 'text';
export type ButtonColor = 'primary' | 'secondary';

interface ButtonLook {
  container?: ViewStyle;
  label: TextStyle;
  /** Over the container while the button is disabled or at work. */
  blocked?: ViewStyle;
  disabledLabel?: TextStyle;
  /**
   * A bare colour, not a style, and required of every look, unlike the container.
   */
  loader: string;
}

/**
 * Opacity dims a container with all it holds, so the looks that use this have no grey label as
 * well.
 */
const faded = {opacity: 0.5};
const greyLabel = {color: OvTextColor.BlackPrimaryDisabled};

export const buttonLooks = ({
  core,
  text,
  input,
  border,
}: Theme): Record<ButtonVariant, Record<ButtonColor, ButtonLook>> => ({
  contained: {
    primary: {
      container: {backgroundColor: core.primary},
      label: {color: text.light},
      blocked: faded,
      loader: core.white,
    },
    secondary: {
      container: {backgroundColor: OvColors.TVGLightBlue},
      label: {color: core.primary},
      blocked: {backgroundColor: input.disabledBackground},
      disabledLabel: greyLabel,
      loader: core.primary,
    },
  },
  outline: {
    primary: {
      container: {
        borderWidth: 1,
        borderColor: input.borderDark,
        backgroundColor: input.borderLight,
      },
      label: {color: core.primary},
      blocked: faded,
      loader: core.primary,
    },
    secondary: {
      container: {borderWidth: 1, borderColor: input.borderDark},
      label: {color: core.secondary},
      blocked: {borderWidth: 1, borderColor: border.viewContainerBorder},
      disabledLabel: greyLabel,
      loader: core.primary,
    },
  },
  text: {
    primary: {label: {color: core.primary}, disabledLabel: greyLabel, loader: core.primary},
    secondary: {
      label: {color: input.secondaryText},
      disabledLabel: greyLabel,
      loader: core.primary,
    },
  },
});
