import { useCallback, useEffect, useRef } from 'react';

type Report = ((query: string | null) => void) | undefined;

/** Reports the last text of a burst of typing, an empty one as null. */
export function useDebouncedQuery(onQueryChange: Report, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const cancel = useCallback(() => clearTimeout(timer.current), []);
  const report = useCallback(
    (text: string) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => onQueryChange?.(text || null), delay);
    },
    [onQueryChange, delay],
  );

  // Whoever opened the field may be gone with it.
  useEffect(() => cancel, [cancel]);
  return { report, cancel };
}
