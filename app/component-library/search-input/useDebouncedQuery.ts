import { useCallback, useEffect, useRef } from 'react';

type Report = ((query: string | null) => void) | undefined;

/** Reports the latest text after a pause in typing. An empty text is reported as null. */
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

  // Cancels the pending report when the field unmounts, because the component that receives the
  // report may unmount, too.
  useEffect(() => cancel, [cancel]);
  return { report, cancel };
}
