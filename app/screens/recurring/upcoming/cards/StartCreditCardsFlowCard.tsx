/*
 * Offers the credit card enrollment on a card that the user can start or dismiss. Whether the card
 * appears is decided by the page that renders it, not here.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Button, Card, CardFooter, CardMedia, CardTitle } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { CreditCardsPictogram } from './CreditCardsPictogram';

/**
 * Setting this dismissible value is what takes the card off the page, since the enrollment check
 * that guards the card depends on it.
 */
function close(): void {
  trackEvent('Credit Cards Enrollment Card Dismissed');
  dismiss('creditCardsEnrollmentCard');
}

/**
 * Opens the modal without dismissing the card, so a user who leaves the enrollment early still
 * finds the offer.
 */
function start(): void {
  trackEvent('Credit Cards Enrollment Card Get Started Clicked');
  void openModal(Route.AppModal_CreditCardsEnrollment);
}

export const StartCreditCardsFlowCard = () => (
  <Card
    title={<CardTitle title="New feature" rightContent="dismissable" onPress={close} />}
    media={
      <CardMedia
        mediaType="pictoRight"
        headline="Customize your upcoming credit card details"
        description="You can now customize your card payment alerts, due dates, and amounts displayed in upcoming."
        isCustomPicto={<CreditCardsPictogram />}
        accessibilityLabel="Credit card with a pencil icon indicating editability"
      />
    }
    footer={
      <CardFooter
        footerType="singleButton"
        button={<Button variant="secondary" size="medium" label="Get started" onPress={start} />}
      />
    }
  />
);
