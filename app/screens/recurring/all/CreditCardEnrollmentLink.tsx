/*
 * Shows a centred link that records a click and then opens the credit card enrollment modal.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Link, Row } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/**
 * Does not wait for the modal, because nothing here depends on its result; `void` marks that as
 * intended.
 */
function open(): void {
  trackEvent('Credit Cards Enrollment Link Clicked');
  void openModal(Route.AppModal_CreditCardsEnrollment);
}

export const CreditCardEnrollmentLink = () => (
  <Row justifyContent="center" pt={1} pb={2}>
    <Link
      label="Customize card details"
      accessibilityRole="button"
      accessibilityLabel="Customize card details"
      accessibilityHint="Opens credit card enrollment flow"
      onPress={open}
    />
  </Row>
);
