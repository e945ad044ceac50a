import { logger } from '~/utilities/logger/logger';

import { dispatch } from '../../store/dispatch';

async function announce(announcement: string): Promise<void> {
  // Imports the function on demand, because the state layer must not depend on the component
  // library.
  const { announceForAccessibility } =
    await import('~/component-library/accessibility/announceForAccessibility');
  announceForAccessibility({ announcement });
}

/**
 * Shows a text next to the sync indicator. The screen reader reads it, even if the text is the same
 * as before.
 */
export function updateLabel({ label }: { label: string }): void {
  dispatch({ type: 'sync/SET_LABEL', payload: { label } });
  announce(label).catch((error: unknown) =>
    logger.warn('The sync label could not be announced', { error }),
  );
}
