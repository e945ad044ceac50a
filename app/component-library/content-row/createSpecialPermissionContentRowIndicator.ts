import type { ReactElement } from 'react';

/**
 * Returns the element unchanged. The call only shows in the code that this custom element is
 * allowed as a row's indicator.
 */
export const createSpecialPermissionContentRowIndicator = <Props>(
  element: ReactElement<Props>,
): ReactElement<Props> => element;
