import type { ButtonVariant } from '~/component-library';

interface FooterAction {
  label: string;
  /** May return a promise. The footer's buttons are disabled until it settles. */
  onPress: () => unknown;
}

export interface FooterContent {
  text: string;
  buttonProps?: (FooterAction & { variant?: ButtonVariant }) | undefined;
  linkProps?: FooterAction | undefined;
  warning?: boolean | undefined;
}
