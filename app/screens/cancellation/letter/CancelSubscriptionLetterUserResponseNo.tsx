/*
 * Shows two numbered cards with what happens next, namely that we call the service and that the
 * user need not do anything, and a button that closes the modal. The cards scroll, while the
 * button stays below them.
 */
import { Box, Button, Card, ContentRow, SafeAreaBox, ScrollBox, Text } from '~/component-library';
import type { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { NumberedCircle } from '../NumberedCircle';

export function CancelSubscriptionLetterUserResponseNo({
  serviceName,
}: ParamsOf<Route.CancelSubscription_LetterUserResponseNo>) {
  const closeModal = useCloseModal();
  // The name is optional. With `Streamly`, the first card says `We’ll call Streamly to confirm the
  // cancellation`; without a name, it speaks of `your subscription service`.
  const call = serviceName ? `call ${serviceName}` : 'try to call your subscription service';
  const steps = [
    { text: `We’ll ${call} to confirm the cancellation`, numberOfLines: 5 },
    { text: 'No further action is required from you', numberOfLines: 2 },
  ];
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-default">
      <ScrollBox contentContainerStyle={{ flexGrow: 1 }}>
        <Box flexGrow={1} p={3} gap={2} justifyContent="center">
          <Text.HeadingRegular mb={1} accessibilityRole="header">
            No worries! Here’s what will happen next:
          </Text.HeadingRegular>
          {steps.map((label, index) => (
            <Card
              key={label.text}
              variant="secondary"
              slot={<ContentRow logo={<NumberedCircle number={index + 1} />} label={label} />}
            />
          ))}
        </Box>
      </ScrollBox>
      <Box p={3}>
        <Button width="full-width" label="Done" onPress={closeModal} />
      </Box>
    </SafeAreaBox>
  );
}
