import type { AnyVariables, CombinedError, RequestPolicy, TypedDocumentNode } from '@urql/core';
import { memo, type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import {
  type Connection,
  getConnections,
  getCursors,
  mergeNodes,
  type PageEntry,
  type Pages,
} from './mergePages';
import { PageQuery } from './PageQuery';
import { useStableList } from './useStableList';

export interface PagingState<Node> {
  /** The nodes of all pages. Null until the first page has arrived. */
  connectionNodes: readonly Node[] | null;
  /**
   * Whether the nodes still belong to the previous query variables, because the new response has
   * not arrived yet.
   */
  isOutdated: boolean;
  fetching: boolean;
  /** Whether the list is loading after a call of `refetch`. */
  refetching: boolean;
  paginating: boolean;
  /**
   * Requests the next page, or the same page again after a failure. Null at the end of the list.
   */
  loadNextPage: (() => void) | null;
  /** Loads the first page from the network, and discards the others. */
  refetch: () => void;
  /** The error of a page that failed to load. Remains until a new attempt succeeds. */
  error: CombinedError | undefined;
  /** Whether the next page failed to load. Only `loadNextPage` requests it again. */
  hasPagingFailed: boolean;
  /** The error of a failed refresh. The previous nodes stay visible. */
  refreshError: CombinedError | undefined;
  /**
   * Call this with the index of a visible node. Pages far from it are paused, because all active
   * pages are reloaded whenever the data changes.
   */
  watchNode: (index: number) => void;
}

interface Props<Data, Variables extends AnyVariables, Node> {
  /** A query with the variable `$cursor`, which says where a page begins. */
  query: TypedDocumentNode<Data, Variables>;
  variables: Omit<Variables, 'cursor'>;
  connectionFromQueryData: (data: Data) => Connection<Node> | null | undefined;
  children: (state: PagingState<Node>) => ReactNode;
  /**
   * Whether to show an error screen if the first page fails to load. If a later page fails, the
   * list always stays visible.
   */
  isEssential?: boolean | undefined;
  requestPolicy?: RequestPolicy | undefined;
  onConnectionNodesChanged?: ((nodes: readonly Node[] | null) => void | (() => void)) | undefined;
  onFetchingChanged?: ((fetching: boolean) => void | (() => void)) | undefined;
}

interface Paging<Node> {
  source: string;
  pages: Pages<Node>;
  /**
   * The indexes of the first and the last visible page. Null until the list reports a visible row.
   */
  focus: readonly [number, number] | null;
  refetching: boolean;
}

const canLoadMore = <Node,>({ source, pages }: Paging<Node>): boolean => {
  const last = pages.at(-1);
  const info = last?.connection?.pageInfo;
  // Ignores the cursor of a page that was loaded with previous variables, because it is not valid
  // for the new ones.
  return Boolean(last?.source === source && info?.hasNextPage && info.endCursor);
};

function withEntry<Node>(paging: Paging<Node>, place: number, next: PageEntry<Node>): Paging<Node> {
  if (place >= paging.pages.length) return paging;
  const known = paging.pages[place];
  const entry = {
    ...next,
    connection: next.connection ?? known?.connection,
    source: next.source ?? known?.source,
  };
  return {
    ...paging,
    pages: paging.pages.map((page, index) => (index === place ? entry : page)),
    refetching: paging.refetching && (place > 0 || entry.fetching),
  };
}

function findPage(pages: Pages<unknown>, index: number): number {
  let end = 0;
  const page = pages.findIndex((entry) => {
    end += entry?.connection?.edges.length ?? 0;
    return index < end;
  });
  return page < 0 ? pages.length - 1 : page;
}

/** How many nodes before and after the one passed to `watchNode` are treated as visible, too. */
const BEFORE = 10;
const AFTER = 40;

/**
 * Returns whether a page's query is active. Pages far from the visible rows are paused, except the
 * first page, which every refresh loads again.
 */
const isWatched = ({ pages, focus }: Paging<unknown>, place: number): boolean =>
  place === 0 ||
  focus === null ||
  !pages[place]?.connection ||
  (place >= focus[0] && place <= focus[1]);

function PagedConnection<Data, Variables extends AnyVariables, Node extends { id: string }>({
  query,
  variables,
  connectionFromQueryData,
  children,
  isEssential = true,
  requestPolicy,
  onConnectionNodesChanged,
  onFetchingChanged,
}: Props<Data, Variables, Node>) {
  const source = JSON.stringify(variables);
  const [stored, setPaging] = useState<Paging<Node>>({
    source,
    pages: [undefined],
    focus: null,
    refetching: false,
  });
  // If the variables have changed, keeps the previous first page visible until the new one has
  // arrived.
  const paging =
    stored.source === source
      ? stored
      : { source, pages: stored.pages.slice(0, 1), focus: null, refetching: false };
  if (paging !== stored) setPaging(paging);
  const { pages, refetching } = paging;

  const report = useCallback(
    (place: number, entry: PageEntry<Node>) =>
      setPaging((current) => withEntry(current, place, entry)),
    [],
  );
  const addPage = useCallback(
    () =>
      setPaging((current) =>
        canLoadMore(current) ? { ...current, pages: [...current.pages, undefined] } : current,
      ),
    [],
  );
  const watchNode = useCallback(
    (index: number) =>
      setPaging((current) => {
        const first = findPage(current.pages, Math.max(0, index - BEFORE));
        const last = findPage(current.pages, index + AFTER);
        const isSame = current.focus?.[0] === first && current.focus[1] === last;
        return isSame ? current : { ...current, focus: [first, last] };
      }),
    [],
  );

  const refetchFirst = pages[0]?.refetch;
  const refetch = useCallback(() => {
    setPaging((current) => ({
      ...current,
      pages: current.pages.slice(0, 1),
      focus: null,
      refetching: true,
    }));
    refetchFirst?.();
  }, [refetchFirst]);

  const cursors = useMemo(() => getCursors(pages), [pages]);
  const first = pages[0];
  const last = pages.at(-1);
  const error = pages.find((page) => page?.error)?.error;
  const isOutdated = first?.source !== source;
  // If the variables have changed and the new request fails, hides the old nodes. They would look
  // like the new result.
  const isAnswered = first?.connection && !(first.error && isOutdated);
  const connections = useStableList(getConnections(pages));
  const nodes = useMemo(() => mergeNodes(connections), [connections]);
  const connectionNodes = isAnswered ? nodes : null;
  const fetching =
    !first || pages.some((page, place) => page?.fetching && (place === 0 || page.connection));
  const isLastMissing = pages.length > 1 && !last?.connection;
  const paginating = isLastMissing && !last?.error;
  const hasMore = canLoadMore(paging);
  const retry = isLastMissing && last?.error ? last.refetch : null;
  const refreshError = isAnswered ? first.error : undefined;

  const state = useMemo(
    (): PagingState<Node> => ({
      connectionNodes,
      isOutdated,
      fetching,
      refetching,
      paginating,
      loadNextPage: retry ?? (hasMore ? addPage : null),
      refetch,
      error,
      hasPagingFailed: retry !== null,
      refreshError,
      watchNode,
    }),
    [
      connectionNodes,
      isOutdated,
      fetching,
      refetching,
      paginating,
      retry,
      hasMore,
      addPage,
      refetch,
      error,
      refreshError,
      watchNode,
    ],
  );

  useEffect(
    () => onConnectionNodesChanged?.(connectionNodes),
    [onConnectionNodesChanged, connectionNodes],
  );
  useEffect(() => onFetchingChanged?.(fetching), [onFetchingChanged, fetching]);

  // Calls `children` only after the first page has reported its state. The report arrives before
  // the screen is drawn, so the user never sees an empty screen.
  const hasReport = first !== undefined;
  const content = useMemo(() => hasReport && children(state), [hasReport, children, state]);
  return (
    <>
      {cursors.map((cursor, place) => (
        <PageQuery
          key={place}
          place={place}
          query={query}
          variables={variables}
          cursor={cursor}
          source={source}
          isWatched={isWatched(paging, place)}
          requestPolicy={requestPolicy}
          isEssential={isEssential && place === 0}
          connectionFromQueryData={connectionFromQueryData}
          onReport={report}
        />
      ))}
      {content}
    </>
  );
}

/**
 * Loads a list from the API page by page, with one query per page. Keep the props stable, because
 * each new value renders the list again.
 */
export const PagedConnectionQuery = memo(PagedConnection) as typeof PagedConnection;
