import type { ButtonVariant } from '~/component-library';

interface FooterAction {
  label: string;
  /** May run for a while: the footer waits for it. */
  onPress: () => unknown;
}

export interface FooterContent {
  text: string;
  buttonProps?: (FooterAction & { variant?: ButtonVariant }) | undefined;
  linkProps?: FooterAction | undefined;
  warning?: boolean | undefined;
}
