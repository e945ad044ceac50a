import type { Exchange, Operation } from '@urql/core';
import { filter, makeSubject, merge, pipe, tap } from 'wonka';
import { getQueryName } from '../getQueryName';

const PATIENCE_MS = 5000;

/**
 * Returns the first id in a mutation's variables, which belongs to the object that the mutation
 * changes. Ids of other objects, such as a new category, must come after it.
 */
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
 * Sends changes to the same object one after the other. Otherwise, the user's earlier choice could
 * arrive last and replace the later one. A change waits for the previous one for `PATIENCE_MS` at
 * most, because its response may be lost.
 */
export const lastChoiceExchange: Exchange = ({ forward }) => {
  /**
   * The changes in progress, by mutation name and object id. `line` contains later changes to the
   * same object, which have to wait.
   */
  const waiting = new Map<string, { line: Operation[]; patience: ReturnType<typeof setTimeout> }>();
  const released = makeSubject<Operation>();

  const begin = (target: string, line: Operation[]): void => {
    waiting.set(target, { line, patience: setTimeout(() => release(target), PATIENCE_MS) });
  };

  const release = (target: string): void => {
    const { line: [next, ...later] = [], patience } = waiting.get(target) ?? {};
    clearTimeout(patience);
    waiting.delete(target);
    if (!next) return;
    begin(target, later);
    released.next(next);
  };

  const mayPass = (operation: Operation): boolean => {
    const target = getTarget(operation);
    if (target === undefined) return true;
    const before = waiting.get(target);
    if (before) before.line.push(operation);
    else begin(target, []);
    return !before;
  };

  return (operations$) =>
    pipe(
      merge([pipe(operations$, filter(mayPass)), released.source]),
      forward,
      tap(({ operation }) => {
        const target = getTarget(operation);
        if (target !== undefined) release(target);
      }),
    );
};
