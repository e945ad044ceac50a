import type { Person, Twin } from './openTwin.ts';

export interface Event {
  /** Happens to both twins, where the event would be refused without it. */
  first?: (twin: Twin) => Promise<unknown>;
  happens: (twin: Twin) => Promise<unknown>;
  /** Those who still share the household; both if left out. */
  seenBy?: Person[];
  /** What may be seen otherwise afterwards, as `Type.field` or `Type.`: each with its reason. */
  changes?: string[];
}
