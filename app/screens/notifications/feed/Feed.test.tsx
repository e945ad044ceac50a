/*
 * Tests the whole notifications screen against a small fake API, and then single feed items.
 * `playFeed` answers the feed query with pages cut from 50 events and remembers when the events
 * were marked as read. `openFeed` adds an empty list of to-do cards and one cancellation ticket,
 * so that the other parts of the page can load too. The last test skips the screen and renders one
 * item at a time, to check where a tap leads.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { NotificationsScreen } from '../NotificationsScreen';
import { NotificationsFeedActionItem } from './NotificationsFeedActionItem';

const COUNT = 50;

const viewer = (fields: object) => ({ viewer: { __typename: 'User', id: 'u', ...fields } });

/**
 * The first `unread` events are unread until the mark request arrives; after that, a new query
 * returns its events as read.
 */
function playFeed(unread: number) {
  let isRead = false;
  const edges = (from: number, size: number) =>
    Array.from({ length: COUNT }, (_, index) => ({
      __typename: 'NotificationFeedEventEdge',
      cursor: String(index),
      node: {
        __typename: 'NotificationFeedEvent',
        id: `event_${index}`,
        is_read: isRead || index >= unread,
        timestamp: '2027-03-01T12:00:00Z',
        data: { name: `Event ${index}` },
        account: null,
        master_account: null,
        subscription: null,
        transaction: null,
      },
    })).slice(from, from + size);
  return {
    NotificationFeedEvents({ cursor, pageSize }: Record<string, unknown>) {
      // The cursor is the index of the last event already sent. With cursor “19” and a page size
      // of 20, `from` is 20 and `end` is 40, so the end cursor is “39” and another page follows
      // because 40 < 50.
      const from = cursor ? Number(cursor) + 1 : 0;
      const end = from + Number(pageSize);
      return viewer({
        notificationFeedEvents: {
          __typename: 'NotificationFeedEventConnection',
          edges: edges(from, Number(pageSize)),
          pageInfo: {
            __typename: 'PageInfo',
            startCursor: String(from),
            endCursor: String(end - 1),
            hasNextPage: end < COUNT,
          },
        },
      });
    },
    MarkNotificationFeedEventsRead() {
      isRead = true;
      return {
        markNotificationFeedEventsRead: {
          __typename: 'MarkNotificationFeedEventsReadPayload',
          clientMutationId: null,
        },
      };
    },
  };
}

const openFeed = (unread: number) =>
  renderScreen(NotificationsScreen, {
    route: Route.AppModal_Notifications,
    api: {
      ...playFeed(unread),
      TodoCardsList: viewer({ todoCards: [] }),
      ActionNeeded: viewer({
        badgeItems: {
          __typename: 'BadgeItems',
          total: 0,
          accounts: [],
          negotiationTickets: [],
          cancellationTickets: [
            { status: 'needs_more_info', subscription: { id: 'gym', custom_name: 'Gym' } },
          ],
        },
      }),
    },
  });

test('pulling down the notifications page reloads all its parts', async () => {
  const { service } = await openFeed(0);
  await screen.findByText('Event 0');
  await screen.findByText('Cancellation: More Info Needed');
  const parts = ['ActionNeeded', 'TodoCardsList', 'NotificationFeedEvents'];
  const count = () => parts.map((name) => service.requestsOf(name).length);
  const before = count();
  const [page] = screen.container.queryAll(({ props }) => Boolean(props['refreshControl']));
  await act(() => page!.props['refreshControl'].props.onRefresh());
  await waitFor(() => expect(count()).toEqual(before.map((asked) => asked + 1)));
  // The message is only for users who have finished their to-do cards. This user had none.
  expect(screen.queryByText(/all caught up/)).toBeNull();
});

test('older notifications load when the user scrolls close to the end of the list', async () => {
  const { service } = await openFeed(0);
  await screen.findByText('Event 0');
  const [page] = screen.container.queryAll(({ props }) => Boolean(props['refreshControl']));
  const asked = () => service.requestsOf('NotificationFeedEvents').length;
  const before = asked();
  const scrollTo = (y: number) =>
    fireEvent.scroll(page!, {
      nativeEvent: {
        contentOffset: { x: 0, y },
        layoutMeasurement: { width: 400, height: 800 },
        contentSize: { width: 400, height: 3000 },
      },
    });
  // The next page is due when the offset plus two heights reaches the content height: 1399 + 1600
  // = 2999 is just too little, and 1400 + 1600 = 3000 is enough.
  await scrollTo(1399);
  expect([asked(), screen.queryByText('Event 20')]).toEqual([before, null]);
  await scrollTo(1400);
  await screen.findByText('Event 20');
});

// With 20 events per page, the border between unread and read falls inside the first page (3), at
// the end of the second (40) or inside the third (45), or does not exist (50). The test does not
// scroll, so the feed must fetch the further pages by itself.
test.each([3, 40, 45, COUNT])('%i unread events are all listed under "New"', async (unread) => {
  const { service } = await openFeed(unread);
  await waitFor(() => expect(service.requestsOf('MarkNotificationFeedEventsRead')).toHaveLength(1));
  // The badge also counts unread events, so its number is loaded again once they are read.
  await waitFor(() => expect(service.requestsOf('ActionNeeded')).toHaveLength(2));
  const shown = screen.getAllByText(/^(Event \d+|New|Earlier)$/).map(({ props }) => props.children);
  const events = Array.from({ length: COUNT }, (_, index) => `Event ${index}`);
  const expected = ['New', ...events.slice(0, unread), ...(unread < COUNT ? ['Earlier'] : [])];
  // Compares only the start of the list, up to the “Earlier” heading, so it does not matter how
  // many read events are loaded below it.
  expect(shown.slice(0, expected.length)).toEqual(expected);
});

const account = { id: 'a', institution: { id: 'i', short_name: 'Harbor' } };
const transaction = { id: 't', amount: 1200 };
const subscription = { id: 's', custom_name: 'Gym', colors: { base: 'green500' }, isIncome: false };

// The most specific subject wins: a subscription before a transaction, and a transaction before an
// account. In the fourth case the refund button is pressed instead of the item, and it leads to
// the fee refunds with the id of the institution, “i”.
test.each([
  ['Event', { subscription, transaction, account }, Route.AppModal_Subscription, 's'],
  ['Event', { transaction, account }, Route.AppModal_TransactionDetail, 't'],
  ['Event', { account }, Route.AppModal_AccountScreen, 'a'],
  ['Ask for a refund', { transaction, account }, Route.AppModal_FeeRefunds, 'i'],
])(
  'tapping a notification opens what it is about, such as a transaction (case %#)',
  async (text, about, route, id) => {
    const event = {
      timestamp: '2027-03-01T12:00:00Z',
      data: { name: 'Event', isRefundable: true },
      ...about,
    };
    const { opened } = await renderScreen(
      () => <NotificationsFeedActionItem feedEvent={event as never} />,
      { route: Route.AppModal_Notifications },
    );
    screen.getByLabelText('subscription' in about ? /Gym/ : 'Harbor logo');
    await fireEvent.press(screen.getByText(text));
    await waitFor(() => expect(opened).toMatchObject([{ name: route }]));
    expect(Object.values(opened[0]!.params as object)).toContain(id);
  },
);
