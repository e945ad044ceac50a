/*
 * Lets the user report that the name or category of a transaction is wrong, with optional details.
 * Submitting tracks an event, then sends the mutation. Success swaps the form for a short message
 * that closes the sheet, while a failure shows an alert and leaves the form in place for another
 * try.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Button,
  Checkbox,
  Input,
  Row,
  ScrollBox,
  Spinner,
  Text,
  useForm,
} from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { getOriginalDescription } from '~/models/transactions/getOriginalDescription';
import { reportBadTransactionData } from '~/mutations/transactions/reportBadTransactionData';
import { useTimeout } from '~/utilities/react/useTimeout';

interface Props {
  transactionId: string;
  shortName: string;
  /** The name of the category. */
  category: string | undefined;
  longName?: string | null | undefined;
  onRequestClose: () => void;
}

const THANKS_MS = 3000;

/**
 * Has no button, so the timer is what closes the sheet, 3000 ms after the message replaces the
 * form.
 */
function Thanks({ onRequestClose }: Pick<Props, 'onRequestClose'>) {
  useTimeout(onRequestClose, THANKS_MS);
  return (
    <Box minHeight={200} p={3} gap={2} alignItems="center" justifyContent="center">
      <Text.HeadingSmall align="center" accessibilityLiveRegion="polite">
        Thanks for your feedback!
      </Text.HeadingSmall>
      <Spinner size="small" accessibilityRole="none" />
    </Box>
  );
}

/**
 * The default for `category` also reaches the checkbox: without a category its label reads "Not
 * Uncategorized".
 */
export function ReportDataIssueSheet({
  transactionId,
  shortName,
  category = 'Uncategorized',
  longName,
  onRequestClose,
}: Props) {
  const [submitted, setSubmitted] = useState(false);
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      details: Input.Text.config({ maxLength: 150 }),
      notShortNameChecked: Input.Checkbox.config(),
      notCategoryChecked: Input.Checkbox.config(),
    },
    // A ticked box means "this is wrong", so the values go to the mutation without being inverted.
    // Ticking "Not Cafe" gives `notShortName` true, which is sent as `descriptionIsWrong` true.
    onSubmit: async ({
      details,
      notShortNameChecked: notShortName,
      notCategoryChecked: notCategory,
    }) => {
      // Tracked before the request, so failed attempts count too, and a retry is tracked again.
      // The event leaves out the text of the details.
      trackEvent('Transaction Data Issue Reported', { transactionId, notShortName, notCategory });
      try {
        // Empty details are falsy, so the spread adds no `details` key to the input at all.
        const { data } = await reportBadTransactionData({
          transactionNodeId: transactionId,
          categoryIsWrong: notCategory,
          descriptionIsWrong: notShortName,
          ...(details && { details }),
          appView: 'transaction_detail',
        });
        // An answer without data or without `success` counts as a failure too. Throwing sends it
        // to the same alert as a rejected request and skips `setSubmitted`.
        if (!data?.reportBadTransactionData?.success) throw new Error('something went wrong');
        setSubmitted(true);
      } catch (error) {
        handleMutationError(error, {
          alertTitle: 'Error Submitting Feedback',
          alertMessage:
            'Something went wrong when trying to submit your feedback. Please try again.',
        });
      }
    },
  });
  if (submitted) return <Thanks onRequestClose={onRequestClose} />;

  // One truthy value is enough to enable "Submit": details alone will do, with both boxes
  // unticked. An untouched form cannot be sent.
  return (
    <ScrollBox p={3} gap={2} keyboardShouldPersistTaps="handled">
      <Box
        p={2}
        gap={0.5}
        borderRadius="qz-dimension-border-radius-medium"
        backgroundColor="qz-component-sectionHeader-fill-primary"
      >
        <Text.ParagraphRegular>{`Name: ${shortName}`}</Text.ParagraphRegular>
        <Text.ParagraphRegular>Statement Description:</Text.ParagraphRegular>
        <Text.Monospace size="small">{getOriginalDescription(longName ?? '')}</Text.Monospace>
        <Text.ParagraphRegular>{`Category: ${category}`}</Text.ParagraphRegular>
      </Box>
      <Checkbox
        label={`Not ${shortName}`}
        isChecked={values.notShortNameChecked}
        onChange={formProps.notShortNameChecked.onChange}
      />
      <Checkbox
        label={`Not ${category}`}
        isChecked={values.notCategoryChecked}
        onChange={formProps.notCategoryChecked.onChange}
      />
      <Box gap={1}>
        <Text.LabelSmall>Details (optional)</Text.LabelSmall>
        <Input.Text
          formProps={formProps.details}
          accessibilityLabel="Details (optional)"
          placeholder="Describe the issue..."
          multiline
          minHeight={80}
        />
      </Box>
      <Row gap={1.5}>
        <Button flex={1} variant="secondary" label="Cancel" onPress={onRequestClose} />
        <Button
          flex={1}
          label="Submit"
          isDisabled={!Object.values(values).some(Boolean)}
          isLoading={isSubmitting}
          onPress={() => void handleSubmit()}
        />
      </Row>
    </ScrollBox>
  );
}
