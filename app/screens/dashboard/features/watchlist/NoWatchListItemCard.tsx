import { PictogramPair } from '~/components/dashboard/PictogramPair';
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { navigateToWatchListOnboarding } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import { toggleUserCard } from '~/state/slices/dashboard/toggleUserCard';
import { InvitationCard } from '../InvitationCard';

// Dismissing disables the card, but does not empty it. When a card becomes empty, the dashboard
// stores `isEnabled: true` for it, which would undo the dismissal.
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
