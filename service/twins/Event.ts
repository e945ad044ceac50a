import type { Person, Twin } from './openTwin.ts';

export interface Event {
  /**
   * Steps that must come before the event. They also happen in the control household, the copy in
   * which the event does not happen.
   */
  first?: (twin: Twin) => Promise<unknown>;
  happens: (twin: Twin) => Promise<unknown>;
  /** The people who still share the household after the event. Defaults to both Ada and Bea. */
  seenBy?: Person[];
  /**
   * The fields that may differ from the control household after the event, as `Type.field`, or
   * `Type.` for a whole type.
   */
  changes?: string[];
}
