/*
 * Edits the amount criterion of a rule: a transaction type, a comparison and one or two amounts.
 * The form state, the draft and the submit logic come from `useByAmountFormHook`, and the chosen
 * comparison decides which inputs appear.
 */
import { Box, Input, Row, Text } from '~/component-library';
import { type EditorProps, FilterEditor } from './FilterEditor';
import { useByAmountFormHook } from './useByAmountFormHook';

/**
 * For "between", the order matters: the lower limit comes first, and the warning about a reversed
 * range speaks of the first and the second amount.
 */
const FIELDS = {
  exact: ['amountExact'],
  lessThan: ['amountLessThan'],
  greaterThan: ['amountGreaterThan'],
  between: ['amountGreaterThan', 'amountLessThan'],
} as const;

/**
 * The inputs have no visible label of their own, so these texts tell a screen reader which limit
 * each one sets.
 */
const SPOKEN = {
  amountExact: 'equal to',
  amountGreaterThan: 'greater than or equal to',
  amountLessThan: 'less than or equal to',
};

export function FilterByAmount({ onDone }: EditorProps) {
  // Amounts are cleared only if the type or the operation really changes. Selecting the current
  // option again keeps what was entered.
  const { formProps, values, clearAmounts, tempState, isReversed, isDoneDisabled, handleSubmit } =
    useByAmountFormHook({ onDone });
  return (
    <FilterEditor
      draft={tempState}
      delayMs={500}
      isDoneDisabled={isDoneDisabled}
      onDone={handleSubmit}
    >
      <Input.Select
        formProps={formProps.type}
        label="Transaction type is"
        title="Transaction type is"
        onChange={(type) => type !== values.type && clearAmounts()}
      />
      <Input.Select
        formProps={formProps.operation}
        label="Amount is"
        title="Amount is"
        onChange={(operation) => operation !== values.operation && clearAmounts()}
      />
      <Row gap={1.5}>
        {FIELDS[values.operation ?? 'exact'].map((field) => (
          <Box key={field} flex={1}>
            <Input.Text.Currency
              formProps={{ ...formProps[field], required: true }}
              placeholder="$0.00"
              accessibilityLabel={SPOKEN[field]}
            />
          </Box>
        ))}
      </Row>
      {isReversed && (
        <Text.CaptionRegular color="qz-color-text-semantic-metricWarning">
          The first amount must not be more than the second.
        </Text.CaptionRegular>
      )}
    </FilterEditor>
  );
}
