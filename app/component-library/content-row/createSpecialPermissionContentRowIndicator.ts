import type { ReactElement } from 'react';

/**
 * Returns the element unchanged. Use this function to show that a row deliberately has a custom
 * indicator.
 */
export const createSpecialPermissionContentRowIndicator = <Props>(
  element: ReactElement<Props>,
): ReactElement<Props> => element;
