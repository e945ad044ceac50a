/*
 * Sends a cancellation and repeats it with permission to stop a conflicting negotiation once the
 * user agrees. The loop has no end condition: it is left by returning the result or null, or by
 * throwing. Errors other than the conflict go straight to the caller, and so does a conflict on
 * the third attempt.
 */
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import type { RequestCancelV3Input } from '~/graphql/schema.generated';
import { requestCancelV3 } from '~/mutations/cancellation/requestCancelV3';
import { showAlert } from '~/navigation/helpers/showAlert';
import { parseFailure } from './formValues';

const MOST_ATTEMPTS = 3;

const promptUserShouldVoidConflictingNegotiation = (appName: string) =>
  new Promise<boolean>((resolve) => {
    // The buttons are the one way to settle this promise, so the alert must not be closable.
    void showAlert({
      title: 'A Negotiation request for this bill already exists.',
      message: `If you wish to continue with your Cancellation, we will stop your Bill Negotiation request. What would you like ${appName} to do?`,
      canClose: false,
      buttons: [
        { text: 'Cancel this bill', variant: 'primary', onPress: () => resolve(true) },
        { text: 'Lower this bill', variant: 'secondary', onPress: () => resolve(false) },
      ],
    });
  });

/**
 * Requests the cancellation. If a negotiation of the same bill is in progress, asks the user
 * whether to stop it. Returns null if the user prefers the negotiation.
 */
export async function sendRequest(request: RequestCancelV3Input, appName: string) {
  for (let attempt = 1; ; attempt += 1) {
    try {
      // Without `await`, a rejection would leave the function instead of reaching the `catch`
      // below.
      return await requestCancelV3({
        ...request,
        shouldVoidConflictingNegotiations: attempt > 1,
        canVoidConflictingNegotiations: true,
        handleMFA: true,
      });
    } catch (error) {
      const isConflict =
        parseFailure(error)?.code === GraphQLErrorCode.CONFLICTING_BILL_NEGOTIATION_EXISTS;
      if (!isConflict) throw error;
      if (!(await promptUserShouldVoidConflictingNegotiation(appName))) return null;
      if (attempt === MOST_ATTEMPTS) throw error;
    }
  }
}
