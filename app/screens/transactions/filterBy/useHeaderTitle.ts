/*
 * Sets the header title in a layout effect, so that it is in place before the screen is painted.
 */
import { useLayoutEffect } from 'react';
import type { FilterScreenProps } from './FilterScreenProps';

export function useHeaderTitle(
  { setOptions }: FilterScreenProps<unknown>['navigation'],
  headerTitle: string,
): void {
  useLayoutEffect(() => setOptions({ headerTitle }), [setOptions, headerTitle]);
}
