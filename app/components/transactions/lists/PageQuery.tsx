/*
 * Gives each page of a list its own component, so that the number of queries can grow without
 * breaking the rules of hooks. Data flows upwards: the query's result goes to the parent through
 * `onReport`, and the parent merges the pages.
 */
import type { AnyVariables, RequestPolicy, TypedDocumentNode } from '@urql/core';
import { memo, useLayoutEffect } from 'react';
import { useQuery } from '~/graphql/useQuery';
import type { Connection, PageEntry } from './mergePages';

interface Props<Data, Variables extends AnyVariables, Node> {
  place: number;
  query: TypedDocumentNode<Data, Variables>;
  variables: Omit<Variables, 'cursor'>;
  cursor: string | null;
  /**
   * The variables without the cursor, as JSON. Shows whether a page was loaded with the current
   * variables.
   */
  source: string;
  isWatched: boolean;
  isEssential: boolean;
  requestPolicy: RequestPolicy | undefined;
  connectionFromQueryData: (data: Data) => Connection<Node> | null | undefined;
  /**
   * Must keep its identity between renders, because a new function makes the effect below report
   * again.
   */
  onReport: (place: number, entry: PageEntry<Node>) => void;
}

function Page<Data, Variables extends AnyVariables, Node>({
  place,
  query,
  variables,
  cursor,
  source,
  isWatched,
  isEssential,
  requestPolicy,
  connectionFromQueryData,
  onReport,
}: Props<Data, Variables, Node>) {
  const [{ data, fetching, error }, refetch] = useQuery<Data, Variables>({
    query,
    variables: { ...variables, cursor },
    pause: !isWatched,
    isEssential,
    requestPolicy,
  } as unknown as Parameters<typeof useQuery<Data, Variables>>[0]);
  const connection = (data && connectionFromQueryData(data)) ?? undefined;

  // A layout effect lets the parent update its state before the screen is drawn. Without a
  // connection, `source` is left undefined, so the parent keeps the source of the rows it already
  // has.
  useLayoutEffect(() => {
    onReport(place, { connection, source: connection && source, fetching, error, refetch });
  }, [place, connection, source, fetching, error, refetch, onReport]);
  return null;
}

/** Runs the query of one page and reports its state. Renders nothing. */
export const PageQuery = memo(Page) as typeof Page;
