/*
 * Shows a fixed card that explains an empty list and mentions that charges can be added by hand.
 */
import { Card, CardMedia } from '~/component-library';

export const NoRecurringCharges = () => (
  <Card
    media={
      <CardMedia
        mediaType="pictoRight"
        pictogram="recurring"
        headline="No recurring charges yet"
        description="We’ll list your subscriptions and bills as we find them. You can also add one yourself."
      />
    }
  />
);
