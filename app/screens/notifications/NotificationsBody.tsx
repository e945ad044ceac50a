/*
 * Lays out the notifications page as one scroll area with open problems, to-do cards and past
 * events. The feed comes in through `paging`, the problems come from `useActionNeeded`, and the
 * to-do cards are reached through a ref. Pulling down reloads all three, and scrolling near the
 * end asks `paging` for more. The loader stays until both the feed and the viewer are there.
 */
import { useRef, useState } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { Box, SafeAreaBox, ScreenLoader } from '~/component-library';
import { RefreshableScrollBox } from '~/components/refresh/RefreshableScrollBox';
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import type { PagingState } from '~/components/transactions/lists/PagedConnectionQuery';
import { ActionNeededSection } from './actionNeeded/ActionNeededSection';
import { useActionNeeded } from './actionNeeded/useActionNeeded';
import { Feed, type FeedNode } from './feed/Feed';
import { TodoCards, type TodoCardsHandle } from './todo/TodoCards';

/**
 * True once no more than one screen height is left below the visible part. With a height of 800
 * and content of 3000, an offset of 1400 gives 1400 + 1600 = 3000 and is enough, while 1399 is
 * not.
 */
const isNearEnd = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + 2 * layoutMeasurement.height >= contentSize.height;

export function NotificationsBody({ paging }: { paging: PagingState<FeedNode> }) {
  const { actionNeededViewer: viewer, refetchActionNeeded } = useActionNeeded();
  const todoCards = useRef<TodoCardsHandle>(null);
  // Hides the feed until it is loaded again. In the cached feed of an earlier visit, events that
  // the user has read would still be marked as new.
  const [hasFeed, setHasFeed] = useState(false);
  // Sets state during render, which React allows because `!hasFeed` stops a loop. The value never
  // goes back to false, so a later reload keeps the feed on screen.
  if (!hasFeed && paging.connectionNodes && !paging.fetching) setHasFeed(true);

  useRefreshNotice(paging.refreshError, 'your notifications');
  const refresh = () => {
    refetchActionNeeded();
    todoCards.current?.refetch();
    paging.refetch();
  };

  return (
    <Box flex={1} backgroundColor="qz-color-surface-subtle">
      <RefreshableScrollBox
        flex={1}
        refreshing={paging.refetching}
        onRefresh={refresh}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          // Scroll events keep coming near the end, so after a failed page this check prevents a
          // new request with each of them.
          if (isNearEnd(nativeEvent) && !paging.hasPagingFailed) paging.loadNextPage?.();
        }}
      >
        <SafeAreaBox edges={['bottom']} overflow="hidden" pb={2}>
          {viewer && <ActionNeededSection viewer={viewer} />}
          <TodoCards ref={todoCards} />
          {hasFeed && <Feed paging={paging} />}
        </SafeAreaBox>
      </RefreshableScrollBox>
      <ScreenLoader loading={!hasFeed || !viewer} />
    </Box>
  );
}
