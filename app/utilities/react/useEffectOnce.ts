import { type EffectCallback, useEffect, useEffectEvent, useState } from 'react';

/** Runs the effect once, after the first render in which `when` is true. */
export function useEffectOnce(effect: EffectCallback, when = true): void {
  const [hasBeenTrue, setHasHeld] = useState(when);
  if (when && !hasBeenTrue) setHasHeld(true);
  const run = useEffectEvent(effect);
  useEffect(() => (hasBeenTrue ? run() : undefined), [hasBeenTrue]);
}
