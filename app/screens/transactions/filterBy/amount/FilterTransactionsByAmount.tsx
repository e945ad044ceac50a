/*
 * Shows the kinds of amount filter as radio rows, with currency fields under the selected one.
 * `useFilterTransactionsByAmount` holds the chosen kind and the typed values and derives a filter
 * from them. That filter goes to `useFilterTransactionsByAmountValidation`, which supplies the
 * error text, decides whether "Done" is enabled and passes the filter to the caller when it is
 * pressed.
 */
import { Fragment } from 'react';
import { Box, Icon, Input, ScrollBoxWithFooter_Deprecated } from '~/component-library';
import type { AmountFilter } from '~/components/transactions/filters/TransactionListFilters';
import { ChooseButtonFooter } from '../ChooseButtonFooter';
import type { FilterScreenProps } from '../FilterScreenProps';
import { useHeaderTitle } from '../useHeaderTitle';
import { AmountFilterRow } from './AmountFilterRow';
import { type AmountKind, useFilterTransactionsByAmount } from './useFilterTransactionsByAmount';
import { useFilterTransactionsByAmountValidation } from './useFilterTransactionsByAmountValidation';

interface Params {
  amountFilter?: AmountFilter | undefined;
  updateAmountFilter: (filter: AmountFilter) => void;
}

/**
 * Replaces an undefined filter param, so that the screen opens with "All Amounts" selected.
 */
const ALL: AmountFilter = { allAmounts: true };

/**
 * `as const` keeps the field names as literal types, so `renderField` can index `formProps` with
 * them, and `satisfies` checks each `kind`. The compiler does not notice a kind that has no entry
 * here; it would simply have no row.
 */
const CHOICES = [
  { kind: 'all', label: 'All Amounts', fields: [] },
  { kind: 'exactly', label: 'Exactly', fields: [['amount_is', 'Amount']] },
  {
    kind: 'between',
    label: 'Between',
    fields: [
      ['amount_between_min', 'Minimum'],
      ['amount_between_max', 'Maximum'],
    ],
  },
  { kind: 'greater', label: 'Greater than', fields: [['amount_is_greater', 'Amount']] },
  { kind: 'less', label: 'Less than', fields: [['amount_is_less', 'Amount']] },
] as const satisfies {
  kind: AmountKind;
  label: string;
  fields: readonly (readonly [string, string])[];
}[];

export function FilterTransactionsByAmount({
  route: { params },
  navigation,
}: FilterScreenProps<Params>) {
  useHeaderTitle(navigation, 'Amount');
  const { amountFilter: formAmountFilter = ALL, updateAmountFilter } = params;
  const { kind, amountFilter, formProps, handleChange } =
    useFilterTransactionsByAmount(formAmountFilter);
  const { errorMessage, validate, isDisabled, handleClose } =
    useFilterTransactionsByAmountValidation({
      kind,
      amountFilter,
      formAmountFilter,
      setAmountFilter: updateAmountFilter,
    });

  // A field after the first gets an arrow before it, so "Between" reads as minimum, arrow,
  // maximum.
  const renderField = ([name, label]: readonly [keyof typeof formProps, string], index: number) => {
    const field = formProps[name];
    return (
      <Fragment key={name}>
        {index > 0 && <Icon name="arrowRightAlt" mh={1} mt={2.5} />}
        <Box flex={1}>
          <Input.Text.Currency
            accessibilityLabel={label}
            placeholder="$0"
            formProps={{
              ...field,
              // Replaces the `onBlur` spread from `field`, so it has to call that one itself
              // before `validate`.
              onBlur: () => {
                field.onBlur?.();
                validate();
              },
            }}
          />
        </Box>
      </Fragment>
    );
  };

  return (
    <ScrollBoxWithFooter_Deprecated
      keyboardShouldPersistTaps="handled"
      footer={
        <ChooseButtonFooter
          buttonLabelText="Done"
          isDisabled={isDisabled}
          handleClose={handleClose}
        />
      }
    >
      {CHOICES.map((choice, index) => (
        <AmountFilterRow
          key={choice.kind}
          label={choice.label}
          isSelected={kind === choice.kind}
          onSelect={() => handleChange(choice.kind)}
          inputs={choice.fields.length > 0 && choice.fields.map(renderField)}
          errorMessage={errorMessage}
          bb={index < CHOICES.length - 1 ? 1 : 0}
        />
      ))}
    </ScrollBoxWithFooter_Deprecated>
  );
}
