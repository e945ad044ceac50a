/*
 * Runs the migration once per mounted screen, then calls `onMigrated` or shows one of two alerts.
 * If the server refuses to reactivate the enrollment, the alert leads to the enrollment form;
 * after any other error it leads to the home screen. Both alerts set `canClose` to false.
 */
import { CombinedError } from '@urql/core';
import { useRef, useState } from 'react';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import { completeVelmorExperianMigration } from '~/mutations/credit/completeVelmorExperianMigration';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { clearCreditData } from '~/state/credit/clearCreditData';
import { onEnrollmentChanged } from '~/state/credit/onEnrollmentChanged';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { useAlertErrorHandling } from '../../useAlertErrorHandling';

/**
 * Migrates the user's credit enrollment. After a failure, `loading` stays true, because the alert's
 * only button leaves the screen.
 */
export function useMigration() {
  const closeModal = useCloseModal();
  const [loading, setLoading] = useState(false);
  // A ref changes at once, `loading` only with the next render, so a second tap in between cannot
  // send the mutation twice. It is not reset, so a failed migration cannot be repeated from the
  // same mount.
  const hasStarted = useRef(false);
  const alertGenericError = useAlertErrorHandling({
    canClose: false,
    defaultMessage: "We weren't able to complete your enrollment. Please try again later.",
    async onBail() {
      await navigateHomeStack(Route.HomeStack_Main);
      await closeModal();
    },
  });
  const alertReEnrollmentRequired = useAlertErrorHandling({
    canClose: false,
    defaultMessage: "We weren't able to reactivate your enrollment, but you can re-enroll.",
    tryAgainButtonText: 'Enroll',
    async onTryAgain() {
      await closeModal();
      await openModal(Route.AppModal_CreditScoreEnroll, {
        isEnrolled: false,
        enrollmentPath: 'MigrationFailedReEnroll',
      });
    },
  });
  // Opens the next step or an alert only if the user is still on this screen.
  const goOn = useWhileMounted((step: () => void) => step());

  async function migrate(onMigrated: () => void): Promise<void> {
    if (hasStarted.current) return;
    hasStarted.current = true;
    setLoading(true);
    try {
      clearCreditData();
      await completeVelmorExperianMigration();
    } catch (error) {
      // Is false for an error that is not a `CombinedError`, which therefore gets the generic
      // alert.
      const code = error instanceof CombinedError && parseGraphQLError(error)?.code;
      const isRefused = code === GraphQLErrorCode.VELMOR_CREDIT_REACTIVATION_FAILED;
      return goOn(() => (isRefused ? alertReEnrollmentRequired({}) : alertGenericError({})));
    }
    // Runs even if the user has left the screen, because the enrollment has changed all the same.
    // Only the next step goes through `goOn`.
    onEnrollmentChanged();
    setLoading(false);
    goOn(onMigrated);
  }

  return { loading, migrate };
}
