import { useState } from 'react';
import { stableDigest } from '~/utilities/digest/stableDigest';

/** The same object as long as its content stays equal, however often a caller makes it anew. */
export function useStableValue<Value>(value: Value): Value {
  const [kept, setKept] = useState({ value, digest: stableDigest(value) });
  if (kept.value === value) return value;
  const digest = stableDigest(value);
  if (digest === kept.digest) return kept.value;
  setKept({ value, digest });
  return value;
}
