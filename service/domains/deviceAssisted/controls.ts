import type { Controls } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { saveSetting } from '../../support/settings.ts';

export default {
  /**
   * Makes the cancellation script differ from its checksum, so that the app must refuse to run it.
   */
  spoil: (context) => change(context, () => saveSetting(context, 'spoiled_script', 'yes')),
} satisfies Controls;
