/*
 * Puts an alert's content into the shared card layout and hands the same close callback to both.
 * The error boundary sits inside the card, so if the content throws, the error page appears there
 * and the close controls around it stay.
 */
import type { ReactNode } from 'react';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { FocusContainer } from '../FocusContainer';
import { AlertModalWrapper, type AlertLayoutProps } from './AlertModalWrapper';

export interface AlertContentProps {
  onRequestClose: () => void;
}

interface Props extends Partial<AlertLayoutProps> {
  onClosed: () => void;
  children: (content: AlertContentProps) => ReactNode;
}

export function AlertModalScreen({
  onClosed,
  children,
  p = 2,
  canTapOutsideToClose = true,
  closeButton = true,
  color = 'qz-color-fill-default',
}: Props) {
  return (
    <FocusContainer>
      <AlertModalWrapper
        {...{ p, canTapOutsideToClose, closeButton, color }}
        onRequestClose={onClosed}
      >
        <ErrorBoundary>{children({ onRequestClose: onClosed })}</ErrorBoundary>
      </AlertModalWrapper>
    </FocusContainer>
  );
}
