import { useRef } from 'react';

/**
 * For a form that adds one thing. Answers what it sent before, which `withRequestKey` takes to make
 * of a changed second try a correction of the first, and keeps the new input for the next one.
 */
export function useFormerInput(): (input: object) => object | undefined {
  const last = useRef<object>(undefined);
  return (input) => {
    const former = last.current;
    last.current = input;
    return former;
  };
}
