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
  /** Of all pages; null before the first has arrived. */
  connectionNodes: readonly Node[] | null;
  /** The nodes answer the variables before, while the new answer is on its way. */
  isOutdated: boolean;
  fetching: boolean;
  /** Only after a call of `refetch`. */
  refetching: boolean;
  paginating: boolean;
  /** Null where the list ends. After a failure it tries the same page again. */
  loadNextPage: (() => void) | null;
  /** Asks the network for the first page and forgets the others. */
  refetch: () => void;
  /** The last failure, until the page that failed has arrived. */
  error: CombinedError | undefined;
  /** The next page didn't arrive. It isn't asked for again before `loadNextPage` is called. */
  hasPagingFailed: boolean;
  /** The nodes stayed, but asking for them anew has failed. */
  refreshError: CombinedError | undefined;
  /**
   * Tells which node is in sight. Pages far from it rest: every page that is followed has to be
   * read again whenever anything new arrives.
   */
  watchNode: (index: number) => void;
}

interface Props<Data, Variables extends AnyVariables, Node> {
  /** Takes its place in the list as `$cursor`. */
  query: TypedDocumentNode<Data, Variables>;
  variables: Omit<Variables, 'cursor'>;
  connectionFromQueryData: (data: Data) => Connection<Node> | null | undefined;
  children: (state: PagingState<Node>) => ReactNode;
  /** Whether a failed first page takes the screen. That of a later one never does: the list stays. */
  isEssential?: boolean | undefined;
  requestPolicy?: RequestPolicy | undefined;
  onConnectionNodesChanged?: ((nodes: readonly Node[] | null) => void | (() => void)) | undefined;
  onFetchingChanged?: ((fetching: boolean) => void | (() => void)) | undefined;
}

interface Paging<Node> {
  source: string;
  pages: Pages<Node>;
  /** The first and the last page in sight, where the list tells. */
  focus: readonly [number, number] | null;
  refetching: boolean;
}

const canLoadMore = <Node,>({ source, pages }: Paging<Node>): boolean => {
  const last = pages.at(-1);
  const info = last?.connection?.pageInfo;
  // The end of an older answer leads nowhere in the new one.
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

/** How many nodes before and after the one that is told may be in sight. */
const BEFORE = 10;
const AFTER = 40;

/** The first page is what a refresh asks for, so it is always followed. */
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
  // The old first page stays in sight until the new one is there.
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
  // What was found with other variables is no answer once the new request has failed.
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

  // The first page reports before anything is painted. What was drawn without it would be in vain.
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

/** Pages through a list of the API, each page a query of its own. Keep its properties stable. */
export const PagedConnectionQuery = memo(PagedConnection) as typeof PagedConnection;
