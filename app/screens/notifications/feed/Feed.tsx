/*
 * Renders the feed events loaded so far as two sections, those that count as new and then the
 * rest, with a paging control below. The parent owns the paging state. The same object goes to
 * `useNewEventIds`, which decides what is new and can load further pages itself, so the link is
 * not the only caller of `loadNextPage`.
 */
import { Box, Link, ScreenTitle, Spinner } from '~/component-library';
import type { PagingState } from '~/components/transactions/lists/PagedConnectionQuery';
import { NotificationsFeedSection } from '../NotificationsFeedSection';
import type { NotificationFeedEventsQuery } from './NotificationFeedEvents.generated';
import { NotificationsFeedActionItem } from './NotificationsFeedActionItem';
import { useNewEventIds } from './useNewEventIds';

export type FeedNode = NonNullable<
  NotificationFeedEventsQuery['viewer']
>['notificationFeedEvents']['edges'][number]['node'];

interface Props {
  paging: PagingState<FeedNode>;
}

export function Feed({ paging }: Props) {
  const { connectionNodes, paginating, loadNextPage, hasPagingFailed } = paging;
  const events = connectionNodes ?? [];
  // Has to stay above the early return for an empty feed, because React needs the same hooks on
  // each render.
  const newIds = useNewEventIds(paging);
  // Goes by the collected ids and not by `is_read`, so an event keeps its place under “New” after
  // it was marked as read. Both calls filter the same list, so an event is in exactly one section.
  const itemsOf = (areNew: boolean) =>
    events
      .filter(({ id }) => newIds.includes(id) === areNew)
      .map((event) => ({ id: event.id, node: <NotificationsFeedActionItem feedEvent={event} /> }));

  if (events.length === 0) {
    return (
      <ScreenTitle
        p={4}
        align="center"
        pictogram={{ name: 'recurring' }}
        title="No notifications yet"
        description="Upcoming bills, price increases, fees and balance alerts will show up here."
      />
    );
  }
  return (
    <>
      <NotificationsFeedSection
        title="New"
        titleColor="qz-color-text-default"
        items={itemsOf(true)}
      />
      <NotificationsFeedSection
        title="Earlier"
        titleColor="qz-color-text-subtle"
        items={itemsOf(false)}
      />
      <Box minHeight={56} alignItems="center" justifyContent="center">
        {paginating && <Spinner />}
        {!paginating && loadNextPage && (
          <Link
            label={hasPagingFailed ? 'Couldn’t load more. Try again' : 'Show more'}
            onPress={loadNextPage}
          />
        )}
      </Box>
    </>
  );
}
