/*
 * Gives each button variant its colors at rest and while pressed, and the matching spinner. The
 * four getters turn the pressed state into the name of a key, and the caller looks that key up in
 * the entry of its variant. `Button` does this for the background and border, `ButtonBase` for the
 * label and icons.
 */
import type { SpinnerVariant } from '../spinner/spinnerThemeConfig';
import type { ColorName } from '../tokens/ColorName';

/**
 * Each color at rest has a counterpart with the prefix `pressed`. Both are required, so a variant
 * whose color does not change must repeat it.
 */
export interface ButtonColors {
  labelColor: ColorName;
  iconColor: ColorName;
  background: ColorName;
  borderColor: ColorName;
  /**
   * Has no pressed counterpart, because a loading button ignores presses and does not show the
   * pressed state.
   */
  spinnerVariant: SpinnerVariant;
  pressedLabelColor: ColorName;
  pressedIconColor: ColorName;
  pressedBackground: ColorName;
  pressedBorderColor: ColorName;
}

/**
 * Adding a name here makes the table below fail to compile until it has a full set of colors.
 */
export type ButtonVariant =
  'primary' | 'primaryOnDark' | 'secondary' | 'secondaryOnDark' | 'warning';

/**
 * The border of `primary` uses the same token as its background, in both states, so the 1 px frame
 * that each button has blends in. `primary` is also the only variant whose label and icon change
 * color on a press; the others change just the background.
 */
export const buttonThemeConfig: Readonly<Record<ButtonVariant, ButtonColors>> = {
  primary: {
    labelColor: 'qz-color-text-inverse',
    iconColor: 'qz-color-icon-inverse',
    background: 'qz-component-button-fill-primary-enabled',
    borderColor: 'qz-component-button-fill-primary-enabled',
    spinnerVariant: 'internal_secondary',
    pressedLabelColor: 'qz-color-text-alwaysLight',
    pressedIconColor: 'qz-color-icon-alwaysLight',
    pressedBackground: 'qz-component-button-fill-primary-pressed',
    pressedBorderColor: 'qz-component-button-fill-primary-pressed',
  },
  primaryOnDark: {
    labelColor: 'qz-color-text-alwaysDark',
    iconColor: 'qz-color-icon-alwaysDark',
    background: 'qz-color-fill-alwaysLight',
    borderColor: 'qz-color-border-alwaysDark',
    spinnerVariant: 'internal_secondaryOnLight',
    pressedLabelColor: 'qz-color-text-alwaysDark',
    pressedIconColor: 'qz-color-icon-alwaysDark',
    pressedBackground: 'qz-component-button-fill-primaryOnDark-pressed',
    pressedBorderColor: 'qz-color-border-alwaysDark',
  },
  secondary: {
    labelColor: 'qz-color-text-default',
    iconColor: 'qz-color-icon-default',
    background: 'qz-component-button-fill-secondary-enabled',
    borderColor: 'qz-color-border-bold',
    spinnerVariant: 'primary',
    pressedLabelColor: 'qz-color-text-default',
    pressedIconColor: 'qz-color-icon-default',
    pressedBackground: 'qz-component-button-fill-secondary-pressed',
    pressedBorderColor: 'qz-color-border-bold',
  },
  secondaryOnDark: {
    labelColor: 'qz-color-text-alwaysLight',
    iconColor: 'qz-color-icon-alwaysLight',
    background: 'transparent',
    borderColor: 'qz-color-border-alwaysLight',
    spinnerVariant: 'primaryOnDark',
    pressedLabelColor: 'qz-color-text-alwaysLight',
    pressedIconColor: 'qz-color-icon-alwaysLight',
    pressedBackground: 'qz-component-button-fill-secondaryOnDark-pressed',
    pressedBorderColor: 'qz-color-border-alwaysLight',
  },
  warning: {
    labelColor: 'qz-component-button-text-warning',
    iconColor: 'qz-component-button-icon-warning',
    background: 'qz-component-button-fill-warning-enabled',
    borderColor: 'qz-color-border-semantic-systemWarning',
    spinnerVariant: 'warning',
    pressedLabelColor: 'qz-component-button-text-warning',
    pressedIconColor: 'qz-component-button-icon-warning',
    pressedBackground: 'qz-component-button-fill-warning-pressed',
    pressedBorderColor: 'qz-color-border-semantic-systemWarning',
  },
};

/**
 * Returns a key and not a color, so one getter serves all variants. The result is typed as one of
 * two literal names, which lets the lookup in `ButtonColors` compile.
 */
export const getLabelColor = (isPressed: boolean) =>
  isPressed ? 'pressedLabelColor' : 'labelColor';
/**
 * Colors the right icon and a left icon given by name; a left icon given as `IconProps` bypasses
 * it.
 */
export const getIconColor = (isPressed: boolean) => (isPressed ? 'pressedIconColor' : 'iconColor');
/**
 * For `primary`, true gives `pressedBackground`, which leads to
 * `qz-component-button-fill-primary-pressed`.
 */
export const getBackground = (isPressed: boolean) =>
  isPressed ? 'pressedBackground' : 'background';
/**
 * Must get the same flag as `getBackground`, or the frame of `primary` would stand out from its
 * fill.
 */
export const getBorderColor = (isPressed: boolean) =>
  isPressed ? 'pressedBorderColor' : 'borderColor';
