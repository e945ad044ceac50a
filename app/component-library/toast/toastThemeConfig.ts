/*
 * Holds the look of each toast variant as token names, not as color values, so the active theme
 * decides the final color. The icon and the colors are looked up by the same `ToastVariant` key.
 * Both tables are typed as a `Record` over that union, so a new variant does not compile until it
 * has an entry in each.
 */
import type { IconName } from '../icons/ICONS';
import type { ColorName } from '../tokens/ColorName';

export type ToastVariant = 'informational' | 'success' | 'warning';

interface ToastColors {
  backgroundColor: ColorName;
  borderColor: ColorName;
  iconColor: ColorName;
  labelColor: ColorName;
  /** The name of the icon for screen readers. */
  accessibilityLabel: string;
}

export const toastIconMap: Readonly<Record<ToastVariant, IconName>> = {
  informational: 'info',
  success: 'checkCircle',
  warning: 'errorOutline',
};

/**
 * Shared by the three variants. The contrast test checks these two colors on the three toast
 * backgrounds in both color schemes, so a new background belongs in that test too.
 */
const INK = {
  iconColor: 'qz-color-icon-alwaysDark',
  labelColor: 'qz-color-text-alwaysDark',
} as const;

export const toastThemeConfig: Readonly<Record<ToastVariant, ToastColors>> = {
  informational: {
    backgroundColor: 'qz-color-fill-semantic-info-subtle',
    borderColor: 'qz-color-border-semantic-info-subtle',
    accessibilityLabel: 'Informational notification',
    ...INK,
  },
  success: {
    backgroundColor: 'qz-color-fill-semantic-success-subtle',
    borderColor: 'qz-color-border-semantic-success-subtle',
    accessibilityLabel: 'Success notification',
    ...INK,
  },
  warning: {
    backgroundColor: 'qz-color-fill-semantic-systemWarning-subtle',
    borderColor: 'qz-component-notification-border-warning',
    accessibilityLabel: 'Warning notification',
    ...INK,
  },
};

/**
 * Each name in `defaults` is also a key of this object, which holds its value.
 */
export const ToastMetricsConfig = {
  defaults: ['variant', 'icon'],
  variant: 'informational',
  icon: true,
} as const;
