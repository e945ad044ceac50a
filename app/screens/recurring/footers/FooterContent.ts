import type { ButtonVariant } from '~/component-library';

interface FooterAction {
  label: string;
  /**
   * If the function returns a promise, the footer's buttons are disabled until the promise has
   * settled.
   */
  onPress: () => unknown;
}

export interface FooterContent {
  text: string;
  buttonProps?: (FooterAction & { variant?: ButtonVariant }) | undefined;
  linkProps?: FooterAction | undefined;
  warning?: boolean | undefined;
}
