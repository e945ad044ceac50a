import type { ReactElement } from 'react';

/** Marks a custom element as a permitted indicator at the end of a row. Returns it unchanged. */
export const createSpecialPermissionContentRowIndicator = <Props>(
  element: ReactElement<Props>,
): ReactElement<Props> => element;
