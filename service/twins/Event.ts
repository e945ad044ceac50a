import type { Person, Twin } from './openTwin.ts';

export interface Event {
  /**
   * Steps that must come before the event. They also happen in the control household, the copy in
   * which the event does not happen.
   */
  first?: (twin: Twin) => Promise<unknown>;
  happens: (twin: Twin) => Promise<unknown>;
  /**
   * The people whose data the test compares, by default both. Leave out a person who leaves the
   * household or deletes their account.
   */
  seenBy?: Person[];
  /**
   * The fields that the event may change, as `Type.field`, or as `Type.` for all fields of a type.
   */
  changes?: string[];
}
