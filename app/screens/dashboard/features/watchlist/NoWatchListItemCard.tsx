import { PictogramPair } from '~/components/dashboard/PictogramPair';
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { navigateToWatchListOnboarding } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import { toggleUserCard } from '~/state/slices/dashboard/toggleUserCard';
import { InvitationCard } from '../InvitationCard';

// The close button disables the card, and the dashboard then removes it. The card must not hide its
// content itself, because the dashboard would store an empty card as enabled.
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
