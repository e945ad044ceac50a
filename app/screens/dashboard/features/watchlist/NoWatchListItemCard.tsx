import { PictogramPair } from '~/components/dashboard/PictogramPair';
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { navigateToWatchListOnboarding } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import { toggleUserCard } from '~/state/slices/dashboard/toggleUserCard';
import { InvitationCard } from '../InvitationCard';

// After the user dismisses the card, the dashboard removes it. If the card hid itself, the
// dashboard would store it as enabled again.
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
