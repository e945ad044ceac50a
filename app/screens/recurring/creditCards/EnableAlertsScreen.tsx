/*
 * Turns on the credit card features and lets the user choose whether to get alerts. Enrollment
 * starts in the background when the screen mounts, and "Continue" waits for it, saves the alert
 * choice and moves on. Both paths share one `enrollment` object, which remembers the requests
 * already sent.
 */
import { useEffect, useRef, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Card, ContentRow, ContentRowSelectable } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useBusy } from '~/utilities/react/useBusy';
import { createEnrollment } from './createEnrollment';
import { EnrollmentStep } from './EnrollmentStep';
import { useViewEvent } from './useViewEvent';

const SampleAlert = () => (
  <Box
    ph={2}
    pv={4}
    backgroundColor="qz-color-fill-accent"
    borderRadius="qz-dimension-border-radius-large"
  >
    <Card>
      <ContentRow
        icon={{ name: 'velmorCard', color: 'qz-color-icon-brand-pressed' }}
        label={{ text: 'Your $135.31 credit card payment is due in 3 days', numberOfLines: 2 }}
      />
    </Card>
  </Box>
);

export function EnableAlertsScreen({
  navigateToCardDetails,
}: {
  navigateToCardDetails: () => void;
}) {
  useViewEvent('Enable Alerts');
  // Passes the function itself, so that React calls it only for the initial state. A new object on
  // each render would forget the sent requests and run the effect again.
  const [enrollment] = useState(createEnrollment);
  const [enabled, setEnabled] = useState(true);
  const [isSaving, run] = useBusy();
  // A ref, because the effect's error handler must read the value at the time of the failure, not
  // the one from the first render.
  const hasContinued = useRef(false);

  useEffect(() => {
    // Once the user has pressed "Continue", `save` shows the error. Without this check, the user
    // would see it twice.
    enrollment.enroll().catch((error) => hasContinued.current || handleMutationError(error));
  }, [enrollment]);

  const save = async (): Promise<void> => {
    // Must come before the first `await`, so that a background request failing from now on is
    // reported only here.
    hasContinued.current = true;
    trackEvent('Credit Cards Enrollment Flow Alerts Enabled', { enabled });
    try {
      // Joins the background requests or reuses their answers. If the first succeeded and the
      // second failed, only the second is sent again.
      await enrollment.enroll();
      await enrollment.chooseAlerts(enabled);
      navigateToCardDetails();
    } catch (error) {
      // The user stays on this screen and can press "Continue" again.
      handleMutationError(error);
    }
  };

  return (
    <EnrollmentStep
      illustration={<SampleAlert />}
      heading="Get alerts for upcoming credit card payments"
      paragraph="Stay on top of your credit card payments. We'll send you helpful reminders before your credit cards are due."
      footer={
        <>
          <Card>
            <ContentRowSelectable
              input="switch"
              label={{ text: 'Enable credit card alerts', numberOfLines: 2 }}
              isDisabled={isSaving}
              formProps={{ selected: enabled, onToggle: setEnabled }}
            />
          </Card>
          <Button
            label="Continue"
            width="full-width"
            isLoading={isSaving}
            onPress={() => void run(save)}
          />
        </>
      }
    />
  );
}
