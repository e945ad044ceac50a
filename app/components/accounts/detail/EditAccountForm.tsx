/*
 * Builds the form for editing an account and saves it with a single mutation. `useForm` owns the
 * values: they start from the account, each field is bound through its entry in `formProps`, and
 * the page's save action runs `handleSubmit`, which leads to `onSubmit`. Success leaves the
 * screen, while a failure goes to the mutation error handler and the form stays open. The loan
 * terms are shown and sent only for an account with `manualLiabilityDetails`.
 */
import { DateTime } from 'luxon';
import type { ComponentProps } from 'react';
import { Input, useForm } from '~/component-library';
import { EditPage } from '~/components/formPage/EditPage';
import { handleMutationError } from '~/graphql/handleMutationError';
import { getStatementProduct } from '~/models/accounts/getStatementProduct';
import { LARGEST_VALUE_CENTS } from '~/models/netWorth/LARGEST_VALUE_CENTS';
import { updateAccount } from '~/mutations/accounts/updateAccount';
import {
  ACCOUNT_CUSTOM_ASSET_TYPE_LABELS,
  ACCOUNT_CUSTOM_DEBT_TYPE_LABELS,
  isAccountCustomAssetType,
} from '~/models/accounts/accountCustomTypes';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { IncludeInNetWorthToggle } from '../IncludeInNetWorthToggle';
import { RemoveAccount } from '../RemoveAccount';
import type { EditAccountScreen_AccountFragment } from './EditAccountScreen.generated';

interface Props {
  account: EditAccountScreen_AccountFragment;
  goBack: () => void;
  setNavigationOptions: ComponentProps<typeof EditPage>['setNavigationOptions'];
}

const MAX_NAME_LENGTH = 100;

/**
 * Returns the types that the user can choose. An asset cannot become a debt, or a debt an asset.
 */
const getTypeOptions = (customType: string) =>
  Object.entries(
    isAccountCustomAssetType(customType)
      ? ACCOUNT_CUSTOM_ASSET_TYPE_LABELS
      : ACCOUNT_CUSTOM_DEBT_TYPE_LABELS,
  ).map(([value, label]) => ({ value, label }));

export function EditAccountForm({ account, goBack, setNavigationOptions }: Props) {
  const { id, name, defaultName, customType, includeInNetWorth, source } = account;
  // Switches the loan terms on. Without it, their inputs still exist in the form but are neither
  // rendered nor submitted.
  const loan = account.manualLiabilityDetails;
  // Saving takes time, and the user may have left the form before it ends. A plain `goBack` could
  // then close a different screen.
  const leave = useWhileMounted(goBack);
  // The origination date is converted from ISO to the format of the date field, so 2024-03-09
  // becomes 03/09/2024. A missing date skips the conversion. The original amount may be left
  // empty, but may not exceed `LARGEST_VALUE_CENTS`.
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      name: Input.Text.config({ initialValue: name, maxLength: MAX_NAME_LENGTH }),
      customType: Input.Select.config({
        options: getTypeOptions(customType),
        initialValue: customType,
        required: 'Account type is required',
      }),
      includeInNetWorth: Input.Checkbox.config({ initialValue: includeInNetWorth }),
      originalAmountCents: Input.Text.Currency.config({
        maximum: LARGEST_VALUE_CENTS,
        initialValue: loan?.originalAmountCents,
        allowNull: true,
      }),
      originationDate: Input.DatePicker.config({
        initialValue:
          loan?.originationDate && DateTime.fromISO(loan.originationDate).toFormat('MM/dd/yyyy'),
      }),
      apr: Input.Text.Decimal.config({ initialValue: loan?.apr }),
    },
    // Takes the loan terms out of the submitted values, because they are sent together as a nested
    // object and only if there is a loan.
    onSubmit: async ({ originalAmountCents, originationDate, apr, ...values }) => {
      // Trimming has to precede the comparison with the default name. If that is "Checking",
      // typing " Checking " still counts as the default and sends an empty custom name. Clearing
      // the field sends an empty one too.
      const typed = values.name.trim();
      try {
        await updateAccount({
          accountId: id,
          // Stores no custom name if it equals the account's name at the bank. A custom name would
          // hide later changes by the bank.
          customName: typed === defaultName ? '' : typed,
          customType: values.customType,
          includeInNetWorth: values.includeInNetWorth,
          ...(loan && { manualLiabilityDetails: { originalAmountCents, originationDate, apr } }),
        });
        // Runs only after the mutation has succeeded. A rejection skips it, so the user's input
        // stays on the screen.
        leave();
      } catch (error) {
        // Errors are dealt with here because `onSave` discards the promise of `handleSubmit`, so
        // no caller could react to a rejection.
        handleMutationError(error);
      }
    },
  });

  // A hidden field can still be submitted. For a manual debt of type `credit`, the original amount
  // and start date are not shown but are sent with the values the form was set up with. The same
  // holds for the net worth setting of an account with a statement product.
  return (
    <EditPage {...{ setNavigationOptions, isSubmitting }} onSave={() => void handleSubmit()}>
      <Input.Text label="Account Name" placeholder={defaultName} formProps={formProps.name} />
      <Input.Select
        label="Account Type"
        title="Select an account type"
        formProps={formProps.customType}
      />
      {loan && account.manualDebtType !== 'credit' && (
        <>
          <Input.Text.Currency
            label="Original Amount"
            placeholder="$0"
            formProps={formProps.originalAmountCents}
          />
          <Input.DatePicker
            label="Start Date"
            placeholder="MM/DD/YYYY"
            maxDate={DateTime.now().toJSDate()}
            formProps={formProps.originationDate}
          />
        </>
      )}
      {loan && <Input.Text.Decimal label="APR" placeholder="0.00%" formProps={formProps.apr} />}
      {!getStatementProduct(source) && <IncludeInNetWorthToggle {...formProps.includeInNetWorth} />}
      <RemoveAccount {...{ id, name, customType, source }} />
    </EditPage>
  );
}
