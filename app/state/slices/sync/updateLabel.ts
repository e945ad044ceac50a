import { logger } from '~/utilities/logger/logger';

import { dispatch } from '../../store/dispatch';

async function announce(announcement: string): Promise<void> {
  // Loaded on demand: the design system stands above the state.
  const { announceForAccessibility } =
    await import('~/component-library/accessibility/announceForAccessibility');
  announceForAccessibility({ announcement });
}

/** Shows a text at the sync indicator and has the screen reader speak it, also when it's the same. */
export function updateLabel({ label }: { label: string }): void {
  dispatch({ type: 'sync/SET_LABEL', payload: { label } });
  announce(label).catch((error: unknown) =>
    logger.warn('The sync label could not be announced', { error }),
  );
}
