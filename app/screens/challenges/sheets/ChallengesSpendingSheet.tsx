/*
 * Lets the user join the spending challenge with a limit for all spending or for one category. The
 * toggle and the chosen category set the query variables, the query result becomes the suggested
 * limit, and an effect writes that suggestion into the form. The user may then edit the amount,
 * and submitting sends the form's current value to join. The callbacks from the props run only
 * after join returns a truthy result.
 */
import { DateTime } from 'luxon';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Button,
  ButtonToggle,
  Icon,
  Input,
  KeyboardScrollBox,
  Text,
  useForm,
} from '~/component-library';
import { CategoryInput } from '~/components/categories/CategoryInput';
import { useJoinChallenge } from '~/components/challenges/useJoinChallenge';
import { useQuery } from '~/graphql/useQuery';
import type { ChallengeEntryPoint } from '~/models/challenges/Challenge';
import { ChallengesSpendDocument } from './ChallengesSpend.generated';

interface Props {
  entryPoint: ChallengeEntryPoint;
  onContinue: () => void;
  onRequestClose: () => void;
}

const OPTIONS = [
  { label: 'Total Spend', value: 'total' },
  { label: 'Spending Category', value: 'category' },
];

export function ChallengesSpendingSheet({ entryPoint, onContinue, onRequestClose }: Props) {
  const [selection, setSelection] = useState('total');
  // Turns false when the amount field first loses focus and stays so, since the caption describes
  // the suggested number and not one the user may have typed.
  const [hasCaption, setHasCaption] = useState(true);
  // The lazy initializer fixes the date at mount, so the query window doesn't shift if the sheet
  // stays open past midnight.
  const [today] = useState(() => DateTime.local());
  const { isJoining, join } = useJoinChallenge();
  const isByCategory = selection === 'category';

  // The category is required only in category mode. In total mode its rule is undefined, so the
  // hidden field has no required message to block submitting.
  const { formProps, values, updateValues, handleSubmit } = useForm({
    inputs: {
      category: CategoryInput.config({
        required: isByCategory ? 'Category is required' : undefined,
      }),
      spendLimit: Input.Text.Currency.config({
        required: 'Spend limit is required',
        initialValue: 0,
      }),
    },
    async onSubmit({ category, spendLimit }) {
      const limit = spendLimit ?? 0;
      // Ignores a category left in the form after the user toggles back to the total. With a limit
      // of 250, total mode sends only spend_limit: 250, because spreading null adds no key.
      const chosen = isByCategory ? category : null;
      const data = { spend_limit: limit, ...(chosen && { transaction_category_id: chosen }) };
      // A falsy result ends here, so no event is tracked and the sheet stays open with the entered
      // values.
      if (!(await join({ type: 'bad_habit_breaker', entryPoint, data }))) return;
      trackEvent('Challenge Spend Amount Set', { limit, type: chosen ?? 'totalSpend' });
      onContinue();
      onRequestClose();
    },
  });

  // Null in total mode, which makes the query sum over no particular category. In category mode it
  // also decides whether the amount field appears.
  const categoryId = isByCategory ? values.category : null;
  // The window starts 30 days before the mount date: a sheet opened on July 31 asks from July 1 to
  // July 31.
  const [{ data, fetching }] = useQuery({
    query: ChallengesSpendDocument,
    variables: {
      gteDate: today.minus({ days: 30 }).toISODate(),
      ltDate: today.toISODate(),
      type: 'spent',
      categoryIds: categoryId ? [categoryId] : null,
    },
    isEssential: true,
  });
  // Refunds can exceed the purchases, but a limit cannot be negative.
  const spent = Math.max(0, data?.viewer?.transactionAmountSum ?? 0);
  // As an effect event this reads the latest form values without making them dependencies. If the
  // effect depended on the values, typing a limit would trigger it and put the suggestion back.
  const suggest = useEffectEvent(() =>
    updateValues({ category: values.category, spendLimit: spent }),
  );
  // Suggests again when the sum, the mode or the category changes, which replaces an amount the
  // user typed earlier.
  useEffect(() => suggest(), [spent, selection, categoryId]);

  return (
    <KeyboardScrollBox keyboardShouldPersistTaps="handled">
      <Box p={3} gap={2}>
        <Box gap={1}>
          <Text.LabelLarge accessibilityRole="header">
            Where do you want to cut back?
          </Text.LabelLarge>
          <Text.ParagraphRegular color="qz-color-text-subtle">
            Choose between reducing your total spend or a particular spending category, like
            Shopping or Dining & Drinks.
          </Text.ParagraphRegular>
        </Box>
        <ButtonToggle
          isFullWidth
          options={OPTIONS}
          selectedOption={selection}
          onPress={setSelection}
        />
        {isByCategory && <CategoryInput label="Category" formProps={formProps.category} />}
        {(!isByCategory || categoryId !== null) && (
          <Box gap={1}>
            <Input.Text.Currency
              label="Spend less than"
              formProps={formProps.spendLimit}
              textAlign="left"
              textAlignVertical="center"
              indicator={<Icon name="pencil" color="qz-color-icon-default" />}
              onBlur={() => setHasCaption(false)}
            />
            {hasCaption && (
              <Text.CaptionRegular color="qz-color-text-subtle">
                This number reflects the total spent over the last 30 days, from your linked
                financial accounts.
              </Text.CaptionRegular>
            )}
          </Box>
        )}
        {/* Disabled until the spending has loaded, because the suggested limit depends on it. */}
        <Button
          mt={1}
          label="Confirm & start challenge"
          isDisabled={fetching}
          isLoading={isJoining}
          onPress={() => void handleSubmit()}
        />
      </Box>
    </KeyboardScrollBox>
  );
}
