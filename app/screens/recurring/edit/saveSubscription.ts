/*
 * Sends the edited values of a recurring charge to the server in up to three mutations.
 * `saveSubscription` first awaits `saveFields`, which stores the card payment preference and then
 * the remaining fields, and closes the form once both are through. The category follows in a
 * separate mutation with its own error alert, so neither failure hides the other. The shared
 * `unconfirmed` object wraps the preference and category mutations and can force a value to be
 * sent again.
 */
import { castToGlobalId } from '~/graphql/castToGlobalId';
import { handleMutationError } from '~/graphql/handleMutationError';
import type { LiabilityPaymentType } from '~/graphql/schema.generated';
import type { UnconfirmedFields } from '~/graphql/useUnconfirmedFields';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { setSubscriptionLiabilityPreference } from '~/mutations/recurring/setSubscriptionLiabilityPreference';
import { setSubscriptionTransactionCategory } from '~/mutations/recurring/setSubscriptionTransactionCategory';
import { updateSubscription } from '~/mutations/recurring/updateSubscription';
import type { EditSubscriptionQuery } from './EditSubscription.generated';

export type EditedSubscription = NonNullable<
  NonNullable<EditSubscriptionQuery['viewer']>['subscription']
>;

interface Values {
  name: string;
  type: string | null;
  nextAmount: number | null;
  frequency: number | null;
  nextDate: string;
  startDate: string;
  category: string | null;
  cardAmountPreference: LiabilityPaymentType | null;
}

async function saveFields(
  { id, service, liabilityPreference }: EditedSubscription,
  values: Values,
  unconfirmed: UnconfirmedFields,
) {
  const { cardAmountPreference: paymentType } = values;
  // A value equal to the loaded one still counts as changed while `unconfirmed` has its field, so
  // it is sent again. Without that check, going back to the loaded value could be skipped as "no
  // change".
  const isSame =
    paymentType === liabilityPreference?.paymentType && !unconfirmed.has('paymentType');
  // Charges without a liability preference never get one here. If this mutation fails, the error
  // leaves `saveFields` and `updateSubscription` does not run.
  if (liabilityPreference && paymentType && !isSame) {
    await unconfirmed.send({ paymentType }, () =>
      setSubscriptionLiabilityPreference({ subscriptionNodeId: id, paymentType }),
    );
  }
  await updateSubscription({
    id,
    service_name: values.name.trim() || service?.name || '',
    service_id: service?._id,
    service_type: values.type,
    // Leaves out the amount and dates of a credit card, because its bank sets them.
    ...(!liabilityPreference && {
      amount: values.nextAmount,
      frequency: values.frequency,
      next_expected_date: values.nextDate || null,
      start_date: values.startDate || null,
    }),
  });
}

async function saveCategory(
  subscription: EditedSubscription,
  category: string | null,
  unconfirmed: UnconfirmedFields,
) {
  const isSame = category === subscription.transactionCategory?.id && !unconfirmed.has('category');
  // Clearing the category sends nothing, so the stored one stays.
  if (!category || isSame) return;
  try {
    await unconfirmed.send({ category }, () =>
      setSubscriptionTransactionCategory({
        subscriptionNodeId: subscription.id,
        transactionCategoryNodeId: castToGlobalId(category),
      }),
    );
  } catch (error) {
    const alertTitle = `Could not change category for ${getSubscriptionName(subscription)}`;
    handleMutationError(error, { alertTitle });
  }
}

/**
 * Saves the charge and closes the form. If that fails, shows an error, but still saves a changed
 * category.
 */
export async function saveSubscription(
  subscription: EditedSubscription,
  values: Values,
  unconfirmed: UnconfirmedFields,
  onClose: () => void,
): Promise<void> {
  try {
    await saveFields(subscription, values, unconfirmed);
    // Runs only after `saveFields` succeeds; after an error the form stays open with the user's
    // input.
    onClose();
  } catch (error) {
    handleMutationError(error, {
      alertTitle: `Could not save ${getSubscriptionName(subscription)}`,
    });
  }
  // Not awaited: the returned promise can resolve while the category is still being saved.
  // `saveCategory` catches a failed mutation itself.
  void saveCategory(subscription, values.category, unconfirmed);
}
