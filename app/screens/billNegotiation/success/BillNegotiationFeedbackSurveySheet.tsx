/*
 * Asks how a negotiation went and sends the answer as analytics events. The chosen face decides
 * the rest of the form: one outside POSITVE_EMOJIS also brings up a list of reasons, and the
 * button then stays disabled until one is picked. Submitting tracks the answer, closes the sheet
 * and thanks the user, in that order.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Button,
  Card,
  ContentRowSelectable,
  CVColor,
  Row,
  ScrollBox,
  Text,
  Toast,
} from '~/component-library';
import { Face } from '~/components/feedback/Face';
import { POSITVE_EMOJIS, type FaceName } from '~/components/feedback/feedbackConstants';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useBusy } from '~/utilities/react/useBusy';

/**
 * Shown from left to right in this order. The emoji passed to the sheet must be one of these names
 * to count.
 */
const FACES: FaceName[] = ['angry', 'unamused', 'smiley', 'heart_eyes'];
/**
 * Each text is also the React key, the selected value and the reason sent to analytics, so the
 * texts must differ, and rewording one changes what is reported.
 */
const REASONS = [
  'Didn’t think I would pay a fee',
  'Fee was more than I expected',
  'Saved less than I expected',
  'Took too long to complete',
  'Lack of updates on progress',
  'Other',
];

export function BillNegotiationFeedbackSurveySheet({ emoji }: { emoji?: string | undefined }) {
  const closeModal = useCloseModal();
  // Preselects the face the sheet was opened with. An unknown or missing emoji gives undefined, so
  // nothing is selected.
  const [face, setFace] = useState(FACES.find((name) => name === emoji));
  const [reason, setReason] = useState<string>();
  const [, runOnce] = useBusy();
  // False while no face is chosen, which keeps the reasons hidden at first. The button therefore
  // checks for a face separately.
  const needsReason = face !== undefined && !POSITVE_EMOJIS.has(face);
  const marked = { borderWidth: 2, borderColor: CVColor.render('purpleBright600') };

  const submit = async () => {
    // A reason stays in state when the user picks 'angry', chooses a reason and then switches to a
    // positive face. It is left out here, so that a positive rating carries no complaint.
    trackEvent('Bill Negotiation BN Survey Post Invoice Feedback Submitted', {
      emoji: face,
      feedbackReason: needsReason ? reason : undefined,
    });
    trackEvent('Bill Negotiation Feedback Received');
    // Closes the sheet first, because the toast would disappear with it.
    await closeModal();
    Toast.show({ variant: 'success', description: 'Thanks for your feedback!' });
  };

  return (
    <ScrollBox safeBottom>
      <Box ph={2} pt={2} pb={4} gap={2}>
        <Text.LabelLarge accessibilityRole="header" weight="demibold" align="center">
          How was your Bill Negotiation experience?
        </Text.LabelLarge>
        <Row justifyContent="space-evenly">
          {FACES.map((name) => (
            <Face
              key={name}
              face={name}
              onPress={setFace}
              accessibilityState={{ selected: name === face }}
              circleStyles={name === face ? marked : undefined}
            />
          ))}
        </Row>
        {needsReason && (
          <>
            <Text.ParagraphRegular align="center">
              What is the<Text.Decoration weight="demibold"> main reason</Text.Decoration> for this
              rating?
            </Text.ParagraphRegular>
            <Card variant="secondary">
              {REASONS.map((text, index) => (
                <ContentRowSelectable
                  key={text}
                  input="radio"
                  label={{ text, numberOfLines: 2 }}
                  border={index < REASONS.length - 1}
                  formProps={{ selected: text === reason, onPress: () => setReason(text) }}
                />
              ))}
            </Card>
          </>
        )}
        <Button
          size="xLarge"
          label="Submit Feedback"
          isDisabled={!face || (needsReason && !reason)}
          onPress={() => void runOnce(submit)}
        />
      </Box>
    </ScrollBox>
  );
}
