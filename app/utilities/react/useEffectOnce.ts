import { type EffectCallback, useEffect, useEffectEvent, useState } from 'react';

/** Runs the effect once, after the first drawing in which `when` holds. */
export function useEffectOnce(effect: EffectCallback, when = true): void {
  const [hasHeld, setHasHeld] = useState(when);
  if (when && !hasHeld) setHasHeld(true);
  const run = useEffectEvent(effect);
  useEffect(() => (hasHeld ? run() : undefined), [hasHeld]);
}
