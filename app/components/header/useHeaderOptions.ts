import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffectEvent, useLayoutEffect } from 'react';

export type HeaderOptions = Partial<NativeStackNavigationOptions>;
export type SetNavigationOptions = (options: HeaderOptions) => void;

/**
 * Sets a screen's header before the screen appears. Keep `options` stable, because each new object
 * renders the screen again.
 */
export function useHeaderOptions(
  setNavigationOptions: SetNavigationOptions,
  options: HeaderOptions,
): void {
  const set = useEffectEvent(setNavigationOptions);
  useLayoutEffect(() => set(options), [options]);
}
