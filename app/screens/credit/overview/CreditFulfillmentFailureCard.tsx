/*
 * Tells the user that no credit report could be delivered and offers two ways out. "Try Again"
 * ends the present enrollment and then opens the enrollment modal, with the button blocked
 * meanwhile and errors passed to an alert. A link dials the support line. The failure comes in as
 * a prop, while the support number is read from the store.
 */
import { useNavigation } from '@react-navigation/native';
import { trackEvent } from '~/analytics/trackEvent';
import { Button, Card, CardFooter, CardText, LinkInline, Text } from '~/component-library';
import { BUREAU_SUPPORT_NUMBER } from '~/config/creditPhoneNumbers';
import { useAppName } from '~/config/useAppName';
import type { CreditFulfillmentFailure } from '~/models/credit/CreditReport';
import { disenrollVelmorExperianUser } from '~/mutations/credit/disenrollVelmorExperianUser';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useRedux } from '~/state/store/useRedux';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { useBusy } from '~/utilities/react/useBusy';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { useAlertErrorHandling } from '../useAlertErrorHandling';

export function CreditFulfillmentFailureCard({
  failureInfo,
}: {
  failureInfo: CreditFulfillmentFailure;
}) {
  const navigation = useNavigation();
  const appName = useAppName();
  // Null without a subscription. The link then dials `BUREAU_SUPPORT_NUMBER.dial`, as it does for
  // an empty number, whereas the alert and the modal get the null as it is.
  const supportPhoneNumber = useRedux(
    ({ reports }) => reports.experianSubscription?.supportPhoneNumber ?? null,
  );
  const alertError = useAlertErrorHandling({ supportPhoneNumber });
  const [isBusy, run] = useBusy();
  const { date, originalMessage, publicMessage, warrantsReenrollment } = failureInfo;
  useEffectOnce(() =>
    trackEvent('Credit Scores User shown credit fulfillment failure message', {
      date,
      originalMessage,
      publicMessage,
      warrantsReenrollment,
    }),
  );

  const resetExperianSubscription = () =>
    run(async () => {
      // Must succeed before the modal opens. If it throws, the rest is skipped and the error
      // reaches `alertError` through the `catch`, so the user gets an alert instead of an
      // enrollment form.
      await disenrollVelmorExperianUser({});
      // Does not interrupt a user who has gone to another screen. They can still enroll here later.
      if (!navigation.isFocused()) return;
      // `isEnrolled` is false because the step above has just ended the enrollment.
      await openModal(Route.AppModal_CreditScoreEnroll, {
        isEnrolled: false,
        supportPhoneNumber,
        enrollmentPath: 'CreditScore',
      });
    }).catch(alertError);

  return (
    <Card
      mt={2}
      variant="secondary"
      text={<CardText headline="Hmm…" description={publicMessage ?? ''} />}
      footer={
        <CardFooter
          footerType="singleButton"
          button={
            <Button
              label="Try Again"
              size="medium"
              isLoading={isBusy}
              isDisabled={isBusy}
              onPress={() => void resetExperianSubscription()}
            />
          }
        />
      }
    >
      <LinkInline
        mh={2.5}
        mb={1}
        textType="ParagraphRegular"
        color="qz-color-text-subtle"
        onPress={() =>
          void openExternalLink(`tel:${supportPhoneNumber || BUREAU_SUPPORT_NUMBER.dial}`)
        }
      >
        If the issue persists, please contact the{' '}
        <Text.WithLinkInline>{appName} support team at Experian</Text.WithLinkInline>.
      </LinkInline>
    </Card>
  );
}
