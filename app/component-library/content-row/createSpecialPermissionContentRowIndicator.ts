import type { ReactElement } from 'react';

/**
 * Marks a custom element that is deliberately used as the indicator of a row. Returns the element
 * unchanged.
 */
export const createSpecialPermissionContentRowIndicator = <Props>(
  element: ReactElement<Props>,
): ReactElement<Props> => element;
