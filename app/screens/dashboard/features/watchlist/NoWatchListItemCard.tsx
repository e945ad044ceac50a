import { PictogramPair } from '~/components/dashboard/PictogramPair';
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { navigateToWatchListOnboarding } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import { toggleUserCard } from '~/state/slices/dashboard/toggleUserCard';
import { InvitationCard } from '../InvitationCard';

// The card must not hide itself when the user dismisses it. Otherwise, the dashboard would notice
// the new height and enable the card again.
export const NoWatchListItemCard = () => (
  <InvitationCard
    title="Watchlist"
    text="Track your spending habits with a watchlist"
    buttonLabel="Learn more"
    illustration={<PictogramPair main="watchlist" behind="budgeting" size={132} />}
    onPress={() => void navigateToWatchListOnboarding({})}
    onDismiss={() => toggleUserCard(DashboardCardType.watchLists)}
  />
);
