import type { ReactElement, ReactNode } from 'react';
import { stableDigest } from '~/utilities/digest/stableDigest';

export interface AlertButton {
  text: string;
  variant?: string;
  onPress?: () => unknown;
  /**
   * Whether the alert stays open, with this button busy, until `onPress` succeeds. Defaults to
   * true.
   */
  shouldWait?: boolean;
  closeOnPress?: boolean;
  iconLeft?: string;
  iconRight?: string;
  haptic?: string;
}

export interface AlertParams {
  title?: string;
  message?: ReactNode;
  buttons?: AlertButton[];
  canClose?: boolean;
  icon?: ReactElement;
  header?: ReactElement;
  onDismiss?: () => void;
  customEventMessage?: string;
}

/**
 * Returns an id by which the alert can be closed. Alerts with the same content have the same id, so
 * they close together.
 */
export function getAlertModalParamsUniqueId(params: AlertParams): string {
  const { message, ...rest } = params;
  return stableDigest(typeof message === 'string' ? params : rest);
}
