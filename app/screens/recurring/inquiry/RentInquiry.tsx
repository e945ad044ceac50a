/*
 * Asks which of several charges is the user's rent, and sends the answer. A press on a row stores
 * its id, and “Submit” runs `send` with it. The parent hears of the answer through `onComplete`
 * after the request has succeeded. A failed request leaves the form and the choice in place, so
 * the user can submit again.
 */
import { useState } from 'react';
import {
  Box,
  Button,
  ContentRowSelectable,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  ServiceLogo,
  Toast,
} from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { handleMutationError } from '~/graphql/handleMutationError';
import { submitInquiryResponse } from '~/mutations/recurring/submitInquiryResponse';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useBusy } from '~/utilities/react/useBusy';
import { RentInquiryFragmentDoc } from './RentInquiry.generated';

interface Props {
  rentInquiry: FragmentType<typeof RentInquiryFragmentDoc>;
  onComplete: (inquiryId: string) => void;
}

/**
 * Shares the state with the charges' ids. It keeps the answer “None of these” apart from no answer
 * yet, which is undefined and disables the button.
 */
const NONE = 'none';

export function RentInquiry({ rentInquiry, onComplete }: Props) {
  const { id: inquiryId, details } = getFragment(RentInquiryFragmentDoc, rentInquiry);
  const [chosen, setChosen] = useState<string>();
  const [isSending, run] = useBusy();
  // Makes the rows behave as one radio group. A row is selected if its id equals the one in state,
  // so choosing another row deselects the first.
  const choice = (id: string) => ({ selected: chosen === id, onPress: () => setChosen(id) });

  const send = async (): Promise<void> => {
    if (!chosen) return;
    try {
      // “None of these” goes out as an empty list, and a chosen charge as a list with its one id.
      await submitInquiryResponse({ inquiryId, subscriptionIds: chosen === NONE ? [] : [chosen] });
      Toast.show({ variant: 'success', description: 'Thanks for letting us know!' });
      // A rejected request jumps to the `catch` block, so neither the toast nor this call happens
      // then.
      onComplete(inquiryId);
    } catch (error) {
      handleMutationError(error);
    }
  };

  return (
    <ScrollBoxWithFooter_Deprecated
      color="qz-color-surface-default"
      footer={
        <Box ph={3}>
          <Button
            label="Submit"
            width="full-width"
            isDisabled={!chosen}
            isLoading={isSending}
            onPress={() => void run(send)}
          />
        </Box>
      }
    >
      <Box p={3}>
        <ScreenTitle
          title="Is one of these your rent?"
          description="We’ll count it and its transactions as housing."
        />
      </Box>
      <Box accessibilityRole="radiogroup">
        {details.subscriptions.map((subscription) => {
          const { id, lastTransaction: last, expected_next_bill_date: next } = subscription;
          // Prefers the amount last paid to the charge's own amount. With a last payment of 12,345
          // cents and an amount of 90,050, the row shows $123.45. Without a payment, it shows
          // $900.50.
          const amount = last?.amount ?? subscription.amount;
          const due = next && `Due ${formatDate(next, 'MMM d')}`;
          return (
            <ContentRowSelectable
              key={id}
              input="radio"
              logo={<ServiceLogo subscription={subscription} size={36} />}
              label={{ text: subscription.custom_name ?? '', numberOfLines: 2 }}
              description={last ? `Paid ${formatDate(last.date, 'MMM d')}` : due}
              value={amount !== null && formatCurrency({ amount })}
              border
              formProps={choice(id)}
            />
          );
        })}
        <ContentRowSelectable input="radio" label="None of these" formProps={choice(NONE)} />
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
