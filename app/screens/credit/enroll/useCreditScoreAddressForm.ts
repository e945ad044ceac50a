/*
 * Builds the form that collects a name, address, SSN digits and birth date and enrolls the user
 * for credit scores. A submit first checks the age, then sends the mutation, whose two flags pick
 * the path: verified goes to `onSuccess`, enrolled but not verified goes to `onQuestions`, and
 * neither is reported as a failure. A thrown error ends in the same failure report, unless it says
 * that the retries are used up, which locks the user out. Credit state outside the form is
 * refreshed before the next step opens.
 */
import { CombinedError } from '@urql/core';
import { DateTime } from 'luxon';
import { useCallback } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Input, useForm } from '~/component-library';
import { enrollVelmorExperianUser } from '~/mutations/credit/enrollVelmorExperianUser';
import { Route } from '~/navigation/helpers/Route';
import { onEnrollmentChanged } from '~/state/credit/onEnrollmentChanged';
import { syncCreditScoreApi } from '~/state/credit/syncCreditScoreApi';
import { setVelmorCreditEnrollmentStatus } from '~/state/slices/reports/creditActions';
import { useRedux } from '~/state/store/useRedux';
import { isYoungerThan } from '~/utilities/dates/isYoungerThan';
import { logger } from '~/utilities/logger/logger';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { useAlertErrorHandling, useLockoutAlertHandling } from '../useAlertErrorHandling';
import { experianAddressValidations } from './experianAddressValidations';

/**
 * The alert text in `onSubmit` spells out the same number, so change both together.
 */
export const ADULT_AGE = 18;

/**
 * Compared for exact equality with the server's message. With any other wording, a lockout would
 * be handled as an ordinary failure.
 */
const RETRIES_EXCEEDED = 'You have exceeded the number of allowed retries for authentication.';

const TEST_IDENTITY = {
  firstName: 'Tess',
  lastName: 'Terling',
  address: { street: '12 Quince St', city: 'Madison', state: 'WI', zip: '53703' },
  ssn: '6789',
  dob: '04/12/1988',
};

const nameField = (label: string, initialValue: string | undefined) =>
  Input.Text.config({
    initialValue,
    required: `${label} is required`,
    maxLength: 30,
    // Gives `false` when the text passes and the message when it fails: "O'Neil-Smith" passes,
    // "Anna 2" gets the message.
    extraValidate: (text) =>
      !/^[A-Za-z\s'-]+$/.test(text) &&
      `${label} can only contain letters, spaces, apostrophes, and hyphens`,
  });

type Enrollment = Omit<Parameters<typeof enrollVelmorExperianUser>[0], 'ssnFourDigits'> & {
  ssn: string;
};

const useEnrollVelmorExperianUser = () =>
  useCallback(async ({ ssn, ...input }: Enrollment) => {
    // Removes dashes from the SSN input, so "67-89" is sent as "6789".
    const { data } = await enrollVelmorExperianUser({
      ...input,
      ssnFourDigits: ssn.replaceAll('-', ''),
    });
    // A missing level anywhere in the answer leaves both flags `false`, which `onSubmit` treats as
    // a failure.
    const { isEnrolledWithExperian = false, isVerifiedWithExperian = false } =
      data?.enrollVelmorExperianUser?.viewer?.experianSubscription ?? {};
    if (isVerifiedWithExperian) onEnrollmentChanged();
    else syncCreditScoreApi();
    return { isEnrolledWithExperian, isVerifiedWithExperian };
  }, []);

export interface EnrollOptions {
  enrollmentPath: string;
  supportPhoneNumber: string | null;
  /**
   * Called when the user is enrolled but not yet verified.
   */
  onQuestions: () => void;
  /**
   * Called when the user is verified, whatever the enrolled flag says.
   */
  onSuccess: () => void;
}

export function useCreditScoreAddressForm({
  enrollmentPath,
  supportPhoneNumber,
  onQuestions,
  onSuccess,
}: EnrollOptions) {
  const prefill = useRedux(({ reports }) => reports.autoFillCreditScoreOnboarding)
    ? TEST_IDENTITY
    : undefined;
  const enroll = useEnrollVelmorExperianUser();
  // If the user left the form before the response arrived, neither the next step nor an alert
  // opens.
  const goOn = useWhileMounted((isVerified: boolean) => (isVerified ? onSuccess() : onQuestions()));
  const alertError = useWhileMounted(useAlertErrorHandling({ supportPhoneNumber }));
  const alertLockout = useWhileMounted(
    useLockoutAlertHandling({ routeNameToClose: Route.AppModal_CreditScoreEnroll }),
  );

  function reportFailure(context: Record<string, unknown>): void {
    alertError({
      message:
        'We were unable to verify your identity. Please check your information and try again.',
    });
    logger.error('Non-success response from enrollVelmorExperianUser', context);
  }

  return useForm({
    inputs: {
      firstName: nameField('First name', prefill?.firstName),
      lastName: nameField('Last name', prefill?.lastName),
      address: Input.Address.config({
        initialValue: prefill?.address,
        required: 'Address is required',
        require5DigitZip: 'Please enter a 5 digit zip code',
        extraValidations: experianAddressValidations,
      }),
      ssn: Input.Text.Ssn.config({
        initialValue: prefill?.ssn,
        required: 'SSN is required',
        maxLength: 4,
      }),
      dob: Input.DatePicker.config({ initialValue: prefill?.dob, required: 'DOB is required' }),
    },
    async onSubmit({ firstName, lastName, address, ssn, dob }) {
      // A missing birth date is refused with the same message as one that is too recent, and
      // nothing is sent.
      if (!dob || isYoungerThan(ADULT_AGE, DateTime.fromISO(dob))) {
        return alertError({ message: 'You must be 18 years or older to get a credit score.' });
      }
      try {
        const outcome = await enroll({
          firstName,
          lastName,
          address1: address?.street ?? '',
          address2: address?.aptNo ?? null,
          city: address?.city ?? '',
          state: address?.state ?? '',
          zip: address?.zip ?? '',
          ssn,
          dob,
          enrollmentPath,
        });
        // One flag is enough to go on. Enrolled without verified is a normal outcome that leads to
        // the questions.
        if (!outcome.isEnrolledWithExperian && !outcome.isVerifiedWithExperian)
          return reportFailure(outcome);
        // Also tracked for users who still have questions to answer.
        trackEvent('Credit Score Enrolled', { product: 'Full Credit Report' });
        return goOn(outcome.isVerifiedWithExperian);
      } catch (error) {
        // Only the first GraphQL error is compared. Network errors have none, so they take the
        // ordinary failure path.
        const isLockedOut =
          error instanceof CombinedError && error.graphQLErrors[0]?.message === RETRIES_EXCEEDED;
        if (!isLockedOut) return reportFailure({ error });
        // The status is stored even if the user has left the form, while the alert needs the form
        // to be mounted.
        setVelmorCreditEnrollmentStatus('LockedOut');
        return alertLockout({});
      }
    },
  });
}
