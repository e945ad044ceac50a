import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { showAlert } from '~/navigation/helpers/showAlert';
import { CanLinkBankAccountDocument } from './CanLinkBankAccount.generated';

/**
 * Returns whether the user may link a bank. If the request fails, returns true, so that the user
 * can still try.
 */
export async function canLinkBankAccountCheck(): Promise<boolean> {
  try {
    const { data } = await executeGraphQLQuery(
      CanLinkBankAccountDocument,
      {},
      { requestPolicy: 'network-only' },
    );
    const { allowed = true, showError = false } = data?.viewer?.canLinkBankAccount ?? {};
    if (!allowed && showError) {
      void showAlert({
        title: 'Error',
        message:
          'You cannot link a bank account at this time. Please contact support for assistance.',
      });
    }
    return allowed;
  } catch {
    return true;
  }
}
