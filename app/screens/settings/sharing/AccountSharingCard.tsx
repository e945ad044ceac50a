/*
 * Shows the sharing state as a card, choosing between two forms. A viewer whose organization has a
 * secondaryUser is passed on to SecondaryCard; without one, a card promotes sharing and its button
 * opens the sharing modal.
 */
import { Button, Card, CardFooter, CardText } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { AccountSharingCard_ViewerFragmentDoc } from './AccountSharingCard_viewer.generated';
import { SecondaryCard } from './SecondaryCard';

export function AccountSharingCard(props: {
  viewer: FragmentType<typeof AccountSharingCard_ViewerFragmentDoc>;
}) {
  const viewer = getFragment(AccountSharingCard_ViewerFragmentDoc, props.viewer);
  // An invite that is still pending also takes this branch once secondaryUser is set, and
  // SecondaryCard then offers to revoke it.
  if (viewer.organization?.secondaryUser) return <SecondaryCard viewer={viewer} />;
  return (
    <Card
      variant="secondary"
      title="Account sharing"
      text={
        <CardText
          headline="Share with your partner"
          description="Manage your finances together with your significant other. You will see all of your accounts in one place."
        />
      }
      footer={
        <CardFooter
          footerType="singleButton"
          button={
            <Button label="Enable" onPress={() => void openModal(Route.AppModal_AccountSharing)} />
          }
        />
      }
    />
  );
}
