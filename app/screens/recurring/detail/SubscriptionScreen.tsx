/*
 * Loads a recurring charge and picks what to show: a loading state, a notice that the charge is
 * gone, or the table of transactions with the page as its header. Data flows from the query
 * through `useCachedSubscription`, which combines it with cached fields, into
 * `useSubscriptionPages`, which finds the open charge and its transactions. The same charge then
 * sets the navigation title.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Box, Button, Pictogram, useScrollingScreenTitle } from '~/component-library';
import { EmptyPage } from '~/components/emptyState/EmptyPage';
import { TransactionsTable } from '~/components/recurring/history/TransactionsTable';
import { useQuery } from '~/graphql/useQuery';
import { SubscriptionsLoadingPlaceholder } from './history/SubscriptionsLoadingPlaceholder';
import { SubscriptionHeader } from './SubscriptionHeader';
import { getPageTitle, SubscriptionPage } from './SubscriptionPage';
import { SubscriptionScreenDocument } from './SubscriptionScreen.generated';
import { useCachedSubscription } from './useCachedSubscription';
import { useSubscriptionPages } from './useSubscriptionPages';

interface Params {
  subscriptionId: string;
  /**
   * The charge's name, shown while the charge loads. Null if the previous screen does not have it.
   */
  title: string | null;
  colors?: { base: string; light?: string; faded?: string } | null | undefined;
  isIncome?: boolean | undefined;
}

interface Props {
  route: { params: Params };
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
  goBack: () => void;
  conversionScreen: string;
}

/**
 * Also covers a charge that exists but is not visible, so the text says that it may have been
 * removed.
 */
const Gone = ({ goBack }: Pick<Props, 'goBack'>) => (
  <EmptyPage
    picture={<Pictogram name="recurring" size={80} />}
    title="This charge isn’t on your list"
    description="It may have been removed. You can add it again from the recurring tab."
  >
    <Button label="Go back" width="full-width" onPress={() => goBack()} />
  </EmptyPage>
);

/** Shows one recurring charge with its past transactions. */
export function SubscriptionScreen({
  route: { params },
  setNavigationOptions,
  goBack,
  conversionScreen,
}: Props) {
  const id = params.subscriptionId;
  const [{ data }] = useQuery({
    query: SubscriptionScreenDocument,
    variables: { id },
    // Refreshes cached data, because a cancellation or negotiation may have progressed in the
    // meantime.
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  // Undefined until the query has data. The branches below use it as the sign that loading is
  // over.
  const viewer = data?.viewer;
  const { full, partial } = useCachedSubscription(id, viewer?.subscription);
  const pages = useSubscriptionPages(id, full);
  // The open charge can differ from the one in the route, because the user can select a related
  // charge. It is undefined if the route's id is not among the loaded charges.
  const { charge } = pages;
  // The two callbacks belong together: `onScroll` goes to the table and `onHeaderLayout` to the
  // box around the page's header. The title comes from the route until the charge is there.
  const { onScroll, onHeaderLayout } = useScrollingScreenTitle({
    setNavigationOptions,
    title: charge ? getPageTitle(charge, pages.isJoint) : params.title,
  });

  // Without a viewer, the placeholder shows, below the cached header if there is one. With a
  // viewer, `visible` decides between the notice and the table, and a missing charge counts as not
  // visible.
  return (
    <Box flex={1} overflow="hidden" backgroundColor="qz-color-surface-default">
      {!viewer && partial && <SubscriptionHeader subscription={partial} />}
      {!viewer && <SubscriptionsLoadingPlaceholder />}
      {viewer && !charge?.visible && <Gone goBack={goBack} />}
      {viewer && charge?.visible && (
        <TransactionsTable
          transactionConnection={pages.transactions}
          onScroll={onScroll}
          header={
            <SubscriptionPage
              pages={pages}
              charge={charge}
              viewer={viewer}
              conversionScreen={conversionScreen}
              onHeaderLayout={onHeaderLayout}
            />
          }
        />
      )}
    </Box>
  );
}
