import type { Exchange, Operation } from '@urql/core';
import { filter, makeSubject, merge, pipe, tap } from 'wonka';
import { getQueryName } from '../getQueryName';

/** Callers name first what they change, and then what it becomes. */
function findFirstId(value: unknown): string | undefined {
  if (typeof value !== 'object' || value === null) return undefined;
  for (const [name, inner] of Object.entries(value)) {
    const found = /id$/i.test(name) && typeof inner === 'string' ? inner : findFirstId(inner);
    if (found !== undefined) return found;
  }
  return undefined;
}

function getTarget({ kind, query, variables }: Operation): string | undefined {
  const id = kind === 'mutation' ? findFirstId(variables) : undefined;
  return id === undefined ? undefined : `${getQueryName(query)} ${id}`;
}

/**
 * Of two requests at once the later may arrive first, and the user's first choice would stand in the
 * end. So a change waits until the same thing's earlier change of its kind has ended.
 */
export const lastChoiceExchange: Exchange = ({ forward }) => {
  /** By what is being changed: the changes that wait. */
  const waiting = new Map<string, Operation[]>();
  const released = makeSubject<Operation>();

  const mayPass = (operation: Operation): boolean => {
    const target = getTarget(operation);
    if (target === undefined) return true;
    const line = waiting.get(target);
    if (line) line.push(operation);
    else waiting.set(target, []);
    return !line;
  };

  const release = (operation: Operation): void => {
    const target = getTarget(operation);
    if (target === undefined) return;
    const next = waiting.get(target)?.shift();
    if (next) released.next(next);
    else waiting.delete(target);
  };

  return (operations$) =>
    pipe(
      merge([pipe(operations$, filter(mayPass)), released.source]),
      forward,
      tap(({ operation }) => release(operation)),
    );
};
