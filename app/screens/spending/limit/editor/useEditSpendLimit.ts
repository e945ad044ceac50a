/*
 * Holds the state of the spending limit editor: it reads the saved limit and the spending history,
 * keeps the edited amount in cents and saves it on request. The step buttons, the text field and
 * the returned setter all change one local amount, from which the header and the formatted limit
 * are derived again on each render. Nothing is sent to the server until handleSave runs.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { SpendLimitBaseFragmentDoc } from '~/models/spending/SpendLimitBase.generated';
import {
  getMedianSpendFromSpendingHistory,
  getStartLimit,
  MAX_SPEND_LIMIT,
} from '~/models/spending/spendLimitEditing';
import {
  SpendLimitEntryPointLabels,
  type SpendLimitEntryPoint,
} from '~/models/spending/SpendLimitEntryPoint';
import { getSpendLimitType } from '~/models/spending/spendLimitType';
import { setSpendLimit } from '~/mutations/spending/setSpendLimit';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formattedCurrencyToCents } from '~/utilities/money/formattedCurrencyToCents';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { useBusy } from '~/utilities/react/useBusy';
import { UseEditSpendLimit_ViewerFragmentDoc as ViewerDocument } from './EditSpendLimitModal.generated';
import { getHeaderText } from './getHeaderText';
import { getSpendHistory } from './getSpendHistory';

export interface EditSpendLimitOptions {
  editSpendLimitViewer: FragmentType<typeof ViewerDocument>;
  onRequestClose: () => void;
  entryPoint: SpendLimitEntryPoint;
}

/**
 * Counted in cents, so one press turns 12,300 into 12,400, that is $123 into $124.
 */
const STEP = 100;

export function useEditSpendLimit(options: EditSpendLimitOptions) {
  const viewer = getFragment(ViewerDocument, options.editSpendLimitViewer);
  const limit = getFragment(SpendLimitBaseFragmentDoc, viewer.spendLimit);
  const spendingHistory = getSpendHistory(viewer.spendingMetaCategory.transactionHistory);
  const medianSpend = getMedianSpendFromSpendingHistory(spendingHistory);
  const income = limit?.incomeFallbackAmountInCents ?? 0;
  // A limit of type 'income' counts as not chosen yet. The editor then starts from an amount based
  // on the median spending, and a successful save is tracked as "Created" instead of "Edited".
  const isNew = getSpendLimitType(limit?.spendLimitType) === 'income';

  // Set only once, so that a later response does not replace the user's input.
  const [localSpendLimit, setLocalSpendLimit] = useState(() =>
    isNew ? getStartLimit(medianSpend) : (limit?.amountInCents ?? income),
  );
  const [isSaving, run] = useBusy();

  // Handles its own failure, so that the editor stays open with the amount the user entered. The
  // callback that closes it is reached only after the mutation has succeeded.
  const save = async () => {
    const placement = SpendLimitEntryPointLabels[options.entryPoint];
    const event = { placement, spendLimit: formatCurrency({ amount: localSpendLimit }) };
    const effectiveDate = DateTime.now().toISODate();
    try {
      await setSpendLimit({ amountCents: localSpendLimit, effectiveDate, placement });
    } catch {
      trackEvent('Toast Spend Limit Created', { is_error: true, ...event });
      Toast.show({
        variant: 'warning',
        description: 'Something went wrong, and your spend limit was not updated.',
      });
      return;
    }
    options.onRequestClose();
    trackEvent(`Toast Spend Limit ${isNew ? 'Created' : 'Edited'}`, event);
    Toast.show({ variant: 'success', description: 'Successfully updated your spend limit.' });
  };

  return {
    headerDescription: getHeaderText({
      monthlyIncomeCents: income,
      averageSpendCents: medianSpend,
      spendLimitCents: localSpendLimit,
    }),
    spendingHistory,
    localSpendLimit,
    formattedSpendLimit: formatWholeAmount(localSpendLimit),
    isSaving,
    setLocalSpendLimit,
    // The updater form makes two quick presses count as two steps, even if no render happens
    // between them. At the lower end the result is clamped: from 40 cents, a decrement gives 0 and
    // not -60.
    handleIncrement: () => setLocalSpendLimit((value) => Math.min(value + STEP, MAX_SPEND_LIMIT)),
    handleDecrement: () => setLocalSpendLimit((value) => Math.max(value - STEP, 0)),
    // Text from which no amount can be read sets the limit to 0, and a larger amount than allowed
    // becomes MAX_SPEND_LIMIT.
    inputChangeHandler: (text: string) =>
      setLocalSpendLimit(Math.min(formattedCurrencyToCents(text) ?? 0, MAX_SPEND_LIMIT)),
    handleSave: () => void run(save),
  };
}
