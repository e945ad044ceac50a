import type { ReactElement, ReactNode } from 'react';
import { stableDigest } from '~/utilities/digest/stableDigest';

export interface AlertButton {
  text: string;
  variant?: string;
  onPress?: () => unknown;
  /** The button stays busy, and the alert open, until `onPress` has settled. */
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

/** Equal alerts share an id; by it an alert closes itself and its twins. */
export function getAlertModalParamsUniqueId(params: AlertParams): string {
  const { message, ...rest } = params;
  return stableDigest(typeof message === 'string' ? params : rest);
}
