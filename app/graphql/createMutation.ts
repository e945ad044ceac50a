import type { AnyVariables, OperationResult, TypedDocumentNode } from '@urql/core';
import { useMemo } from 'react';
import { getQueryName } from './getQueryName';
import { mutate } from './mutate';
import { useMutation, type MutationState } from './useMutation';

/**
 * Sends the mutation. Variables that its GraphQL document doesn't declare are not sent, but help to
 * update the cache.
 */
export type RunMutation<Data, Variables extends AnyVariables> = (
  variables: Variables & Record<string, unknown>,
) => Promise<OperationResult<Data, Variables>>;

/**
 * Changes how a mutation is called. Converts the caller's arguments into variables, and the
 * response into the return value.
 */
export type WrapMutation<Data, Variables extends AnyVariables, Args extends unknown[], Answer> = (
  run: RunMutation<Data, Variables>,
) => (...args: Args) => Answer;

export interface MutationConfig<
  Data,
  Variables extends AnyVariables,
  Args extends unknown[],
  Answer,
> {
  query: TypedDocumentNode<Data, Variables>;
  wrap?: WrapMutation<Data, Variables, Args, Answer>;
}

export interface CallableMutation<Data, Args extends unknown[], Answer> {
  /** Throws the mutation's error if it fails. */
  (...args: Args): Answer;
  executeMutation: (...args: Args) => Answer;
  /**
   * For screens: returns the state and a function that runs the mutation. If the mutation fails,
   * the result contains the error.
   */
  useMutation: () => [MutationState<Data>, (...args: Args) => Answer];
  /**
   * The mutation's name in its GraphQL document, such as `mutation(SetNote)`. Empty if the document
   * has no name.
   */
  readonly name: string;
  readonly query: TypedDocumentNode<Data, AnyVariables>;
}

type InputOf<Variables> = Variables extends { input: infer Input } ? Input : never;

type Loaded = Required<MutationConfig<unknown, AnyVariables, unknown[], unknown>>;

const wrapInput: Loaded['wrap'] = (run) => (input) => run({ input });

function toConfig(loaded: unknown): Loaded {
  const isConfig = typeof loaded === 'object' && loaded !== null && 'query' in loaded;
  const { query, wrap } = (isConfig ? loaded : { query: loaded }) as Partial<Loaded>;
  return { query: query as Loaded['query'], wrap: wrap ?? wrapInput };
}

/**
 * Declares a mutation that takes one argument, its `input`. For other arguments, `load` returns an
 * object with `query` and `wrap` instead of only the GraphQL document. `load` runs on first use.
 */
export function createMutation<
  Data,
  Variables extends AnyVariables,
  Args extends unknown[],
  Answer,
>(
  load: () => Required<MutationConfig<Data, Variables, Args, Answer>>,
): CallableMutation<Data, Args, Answer>;
export function createMutation<Data, Variables extends AnyVariables>(
  load: () => TypedDocumentNode<Data, Variables> | { query: TypedDocumentNode<Data, Variables> },
): CallableMutation<Data, [input: InputOf<Variables>], Promise<OperationResult<Data, Variables>>>;
export function createMutation(load: () => unknown): CallableMutation<unknown, unknown[], unknown> {
  let loader: typeof load | undefined = load;
  let loaded: Loaded | undefined;
  const getConfig = (): Loaded => {
    if (!loaded) {
      loaded = toConfig(loader?.());
      loader = undefined;
    }
    return loaded;
  };

  const executeMutation = (...args: unknown[]): unknown => {
    const { query, wrap } = getConfig();
    return wrap((variables) => mutate(query, variables))(...args);
  };

  const getName = (): string => {
    try {
      const name = getQueryName(getConfig().query);
      return name ? `mutation(${name})` : '';
    } catch {
      return '';
    }
  };

  return Object.defineProperties((...args: unknown[]) => executeMutation(...args), {
    name: { get: getName },
    query: { get: () => getConfig().query },
    executeMutation: { value: executeMutation },
    useMutation: {
      value: function useWrappedMutation() {
        const { query, wrap } = getConfig();
        const [state, execute] = useMutation(query);
        const run = useMemo(() => wrap((variables) => execute(variables)), [wrap, execute]);
        return [state, run];
      },
    },
  }) as unknown as CallableMutation<unknown, unknown[], unknown>;
}
