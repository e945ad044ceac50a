/*
 * Offers to remove one card from the plan and asks for confirmation first. `ask` looks up the card
 * and builds the alert, whose two buttons call `remove` or `keep`. Removing the last card deletes
 * the whole plan, and removing any other saves the plan again without it. Both callbacks use the
 * card, the debt details and `isLast` as they were when the alert opened.
 */
import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { ContentRow } from '~/component-library';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { handleMutationError } from '~/graphql/handleMutationError';
import { convertDebtPaydownPlanAccountsToInput } from '~/models/debtPaydown/planAccounts';
import { deleteDebtPaydownPlan } from '~/mutations/debtPaydown/deleteDebtPaydownPlan';
import { updateDebtPaydownPlan } from '~/mutations/debtPaydown/updateDebtPaydownPlan';
import { showAlert } from '~/navigation/helpers/showAlert';
import { setUserHasDebtPaydownPlan } from '~/state/slices/appState/setUserHasDebtPaydownPlan';
import { logger } from '~/utilities/logger/logger';
import { describeDebt } from '../shared/tracking';
import { useEditedPlan } from '../shared/useEditedPlan';

interface Props {
  accountId: string;
  onRequestClose: () => void;
}

/**
 * One event name for both buttons of the alert; `buttonType` tells them apart.
 */
const CONFIRMED = 'Debt Paydown Remove Debt Confirmation Button Tapped';

export function DebtPaydownAccountUpdateOptionSheet({ accountId, onRequestClose }: Props) {
  const plan = useEditedPlan();
  // Has to stay above the early return, because React needs the same hooks in every render. The
  // view is therefore recorded even while the plan is still loading.
  useEffect(() => {
    trackEvent('Debt Paydown Options Bottom Sheet Viewed');
  }, []);

  if (!plan) return <PageLoader />;
  const { planId, planAccounts } = plan;

  const ask = () => {
    const card = planAccounts.find(({ account }) => account?.id === accountId);
    // Without a matching account there is no name to ask about, so the tap is logged and no alert
    // opens.
    if (!card?.account) {
      logger.error('Debt Paydown Plan: No account found for options menu');
      return;
    }
    const { name, number } = card.account;
    const debt = describeDebt(card.account, card.originalCommitmentCents);
    // With a single account left, an update would send an empty list, so this case deletes the
    // plan and gets its own button text.
    const isLast = planAccounts.length === 1;

    const remove = async () => {
      try {
        // Thrown inside the `try`, so a missing id shows the same alert as a failed mutation, and
        // no confirmation event is recorded.
        if (!planId) throw new Error('There is no plan to change');
        trackEvent(CONFIRMED, {
          buttonType: isLast ? 'Delete pay down plan' : 'Delete from pay down plan',
          ...debt,
        });
        if (isLast) {
          const { data } = await deleteDebtPaydownPlan({ planId });
          // `data` is missing in demo mode, because the plan was not deleted.
          if (!data) return;
          // Keeps the local flag in step with the deletion. The update branch leaves it alone,
          // because a plan still exists.
          setUserHasDebtPaydownPlan(false);
        } else {
          // Sends all remaining accounts rather than the one to drop. The filter compares objects,
          // which works because `card` was found in this same array.
          await updateDebtPaydownPlan({
            debtPaydownPlanId: planId,
            effectiveFrom: DateTime.local().toISO(),
            accounts: convertDebtPaydownPlanAccountsToInput(
              planAccounts.filter((other) => other !== card),
            ),
          });
        }
        // Reached only when nothing was thrown, so after a failure the sheet stays open and the
        // user can try again.
        onRequestClose();
      } catch (error) {
        handleMutationError(error, {
          alertTitle: 'Unable to remove card from plan',
          alertMessage:
            'There was an issue removing this card from your debt paydown plan. Please try again.',
        });
      }
    };
    const keep = () => {
      trackEvent(CONFIRMED, { buttonType: 'Go Back', ...debt });
      onRequestClose();
    };

    // Recorded before the alert opens, so it counts the request even if the user then goes back.
    // In the alert, a card called Travel with number 1234 appears as "Travel ****1234"; without a
    // number only the name is used.
    trackEvent('Debt Paydown Remove Debt From Plan Tapped', debt);
    void showAlert({
      title: `Are you sure you want to remove "${number ? `${name} ****${number}` : name}" from your plan?`,
      message: `This will permanently delete all plan data and progress for ${name}${number ? ` ending in ${number}` : ''}.`,
      customEventMessage: 'Debt Paydown Remove Debt Confirmation',
      buttons: [
        {
          text: isLast ? 'Delete pay down plan' : 'Remove card from plan',
          variant: 'warning',
          onPress: remove,
        },
        { text: 'Go back', onPress: keep },
      ],
    });
  };

  return (
    <ContentRow
      icon={{ name: 'delete', color: 'qz-color-icon-semantic-metricWarning' }}
      label={{ text: 'Remove from Plan', color: 'qz-color-text-semantic-metricWarning' }}
      onPress={ask}
    />
  );
}
