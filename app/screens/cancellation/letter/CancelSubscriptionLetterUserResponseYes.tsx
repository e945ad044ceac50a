/*
 * Tells the user that the subscription is inactive and what this saves, with confetti, a feedback
 * prompt and a button that closes the modal. The service name and the amount can both be missing,
 * and the text still reads well: it then says `Goodbye!` and `This will save you money!`.
 */
import {
  Box,
  Button,
  SafeAreaBox,
  ScrollBox,
  Text,
  useConfetti,
  useReducedMotion,
} from '~/component-library';
import { FeedbackPrompt } from '~/components/feedback/FeedbackPrompt';
import { useAppName } from '~/config/useAppName';
import { getAmountSaved } from '~/models/cancellation/savings';
import type { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';

export function CancelSubscriptionLetterUserResponseYes({
  serviceName,
  subscription,
}: ParamsOf<Route.CancelSubscription_LetterUserResponseYes>) {
  const closeModal = useCloseModal();
  // With reduced motion, the confetti does not start by itself. The hook only returns the node, so
  // it has to be rendered below. There it sits outside the scroll area and does not move with the
  // text.
  const { confettiNode } = useConfetti({ startImmediately: !useReducedMotion() });
  const appName = useAppName();
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-default">
      <ScrollBox contentContainerStyle={{ flexGrow: 1 }}>
        <Box flexGrow={1} p={3} gap={2} justifyContent="center">
          <Text.HeadingRegular accessibilityRole="header">
            {serviceName ? `Goodbye ${serviceName}!` : 'Goodbye!'}
          </Text.HeadingRegular>
          <Text.ParagraphLarge color="qz-color-text-subtle">
            {`Your ${serviceName ? `${serviceName} ` : ''}subscription is now inactive. `}
            <Text.ParagraphLarge weight="demibold" color="qz-color-text-subtle">
              {`This will save you ${getAmountSaved(subscription) ?? 'money'}!`}
            </Text.ParagraphLarge>
          </Text.ParagraphLarge>
          <FeedbackPrompt mv={3} featureIdentifier="cancellation" featureName={appName} />
          <Button width="full-width" label="Done" onPress={closeModal} />
        </Box>
      </ScrollBox>
      {confettiNode}
    </SafeAreaBox>
  );
}
