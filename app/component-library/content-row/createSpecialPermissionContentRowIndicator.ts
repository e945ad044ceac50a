import type { ReactElement } from 'react';

/** Marks an element of the caller's own as one that may stand at the end of a row. */
export const createSpecialPermissionContentRowIndicator = <Props>(
  element: ReactElement<Props>,
): ReactElement<Props> => element;
