import type { Person, Twin } from './openTwin.ts';

export interface Event {
  /**
   * Steps that both households take before the event, because the service would otherwise refuse
   * it.
   */
  first?: (twin: Twin) => Promise<unknown>;
  happens: (twin: Twin) => Promise<unknown>;
  /** The people who still share the household after the event. Defaults to both. */
  seenBy?: Person[];
  /** The fields that may differ after the event, as `Type.field`, or `Type.` for a whole type. */
  changes?: string[];
}
