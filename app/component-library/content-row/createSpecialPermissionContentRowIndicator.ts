import type { ReactElement } from 'react';

/**
 * Shows readers of the code that a custom element is allowed as this row's indicator. Returns the
 * element unchanged.
 */
export const createSpecialPermissionContentRowIndicator = <Props>(
  element: ReactElement<Props>,
): ReactElement<Props> => element;
