import type { Controls } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { saveSetting } from '../../support/settings.ts';

export default {
  /** Changes the user’s script but not its checksum, so that the two no longer match. */
  spoil: (context) => change(context, () => saveSetting(context, 'spoiled_script', 'yes')),
} satisfies Controls;
