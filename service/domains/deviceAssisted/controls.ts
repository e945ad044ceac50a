import type { Controls } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { saveSetting } from '../../support/settings.ts';

export default {
  /** From now on the user's script isn't the one that its checksum was made of. */
  spoil: (context) => change(context, () => saveSetting(context, 'spoiled_script', 'yes')),
} satisfies Controls;
