/*
 * Wraps an expandable row around a loader and hands the loaded value to a render function. That
 * function must accept `undefined`, which it gets until a first load succeeds.
 */
import { useState, type ReactNode } from 'react';
import { ContentRowExpandable, type ContentRowExpandableProps } from '~/component-library';
import { logger } from '~/utilities/logger/logger';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { equalByValue } from '~/utilities/values/equalByValue';

interface Props<Value> extends Omit<ContentRowExpandableProps, 'children' | 'onToggleOpen'> {
  fetch: () => Value | Promise<Value>;
  invalidate?: () => void;
  children: (value: Value | undefined) => ReactNode;
}

/** Loads its data when it first appears, and again each time that the user opens it. */
export function ContentRowExpandableLoader<Value>({
  fetch: load,
  invalidate,
  children,
  ...row
}: Props<Value>) {
  const [value, setValue] = useState<Value>();
  const refetch = async () => {
    try {
      // Comes before `load`, so that a caller can discard a cached answer and make the load fetch
      // anew.
      invalidate?.();
      const answer = await load();
      // Keeps the held object if the new answer has equal contents, so memoized work that depends
      // on its identity is not repeated.
      setValue((held) => (equalByValue(held, answer) ? held : answer));
    } catch (error) {
      // A failed load leaves the last value on display.
      logger.info('A row of the update panel could not be fetched', { error });
    }
  };
  useEffectOnce(() => void refetch());

  return (
    <ContentRowExpandable {...row} onToggleOpen={(isOpen) => void (isOpen && refetch())}>
      {() => children(value)}
    </ContentRowExpandable>
  );
}
