/*
 * Loads the notification feed page by page and hands its paging state to `NotificationsBody`,
 * which draws the page. `getFeed` picks the connection out of the query result, and `renderBody`
 * turns the paging state into the body. The header is set through the navigation options, because
 * the navigator draws it outside this component.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { AppModalCloseButton_Deprecated, useTheme } from '~/component-library';
import {
  PagedConnectionQuery,
  type PagingState,
} from '~/components/transactions/lists/PagedConnectionQuery';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import type { FeedNode } from './feed/Feed';
import {
  NotificationFeedEventsDocument,
  type NotificationFeedEventsQuery,
} from './feed/NotificationFeedEvents.generated';
import { NotificationsBody } from './NotificationsBody';
import { NotificationsFeedHeader } from './NotificationsFeedHeader';

/**
 * Defined outside the component, like `getFeed` and `renderBody`, so that each render passes the
 * same references.
 */
const VARIABLES = { pageSize: 20 };

const HEADER: NativeStackNavigationOptions = {
  headerTitle: () => <NotificationsFeedHeader />,
  headerRight: () => (
    <AppModalCloseButton_Deprecated
      color="qz-color-icon-alwaysLight"
      routeName={Route.AppModal_Notifications}
    />
  ),
};

const getFeed = ({ viewer }: NotificationFeedEventsQuery) => viewer?.notificationFeedEvents;
const renderBody = (paging: PagingState<FeedNode>) => <NotificationsBody paging={paging} />;

/** Shows problems that the user must solve, to-do cards, and past events. */
export function NotificationsScreen({ navigation }: ScreenProps<Route.AppModal_Notifications>) {
  const backgroundColor = useTheme().color('qz-color-surface-sunbeam-start');
  // A layout effect sets the options before the screen is painted, so that the header does not
  // first appear without its title and color. It runs again when the theme changes the color.
  useLayoutEffect(
    () => navigation.setOptions({ ...HEADER, headerStyle: { backgroundColor } }),
    [navigation, backgroundColor],
  );
  return (
    <PagedConnectionQuery
      query={NotificationFeedEventsDocument}
      variables={VARIABLES}
      requestPolicy="network-only"
      connectionFromQueryData={getFeed}
    >
      {renderBody}
    </PagedConnectionQuery>
  );
}
