/*
 * Explains a bank's connection trouble and offers one main action that depends on `status`. A
 * degraded bank can still be tried through `onContinue`, while any other status offers a
 * notification instead. The close button is there in both cases. The bank's details and
 * `onContinue` come from whoever opened the page.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Row, SafeAreaBox, ScrollBox, Text } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import type { DegradedInstitution } from './selectBank/SelectBankOptions';
import { StatusBadgeDown } from './selectBank/StatusBadgeDown';
import { StatusBadgeLimited } from './selectBank/StatusBadgeLimited';

interface Props extends DegradedInstitution {
  onClose: () => void;
}

/**
 * First part of a sentence completed in the render. For a degraded bank it goes on "You can choose
 * to try anyway or go back to connect a different Account".
 */
const TROUBLE =
  'It looks like Plaid, our third-party bank connection, is having troubles with your bank.';
const RETREAT = 'or go back to connect a different Account';

/** Warns that a bank has connection problems. A bank whose connection is down cannot be linked. */
export function ConnectAccountDegraded({ status, institutionName, onContinue, onClose }: Props) {
  const [isStarting, setIsStarting] = useState(false);
  // Every status other than `degraded` is handled as down, including the badge, the wording and
  // the button.
  const isDegraded = status === 'degraded';

  // The button shows its loading state until the promise from `onContinue` resolves, so that the
  // user sees the attempt is under way.
  const tryAnyway = async (): Promise<void> => {
    setIsStarting(true);
    await onContinue();
    setIsStarting(false);
  };
  // Does not call `onContinue`, so this path never starts linking. The bank's name is part of the
  // event name, which therefore differs for each bank.
  const getNotified = (): void => {
    trackEvent(`Connect Account Subscribed ${institutionName}`);
    void showAlert({ title: 'Success', message: "You've been added to the waitlist" });
  };

  return (
    <SafeAreaBox flex={1} edges={['bottom']} ph={3} pb={3}>
      <Row
        pv={2}
        alignItems="center"
        justifyContent="space-between"
        bb={1}
        borderColor="qz-color-border-default"
      >
        <Text.CaptionRegular weight="demibold">Connection status</Text.CaptionRegular>
        {isDegraded ? <StatusBadgeLimited /> : <StatusBadgeDown />}
      </Row>
      <ScrollBox flex={1} pt={4} gap={2}>
        <Text.HeadingRegular accessibilityRole="header">Not to worry!</Text.HeadingRegular>
        <Text.ParagraphLarge color="qz-color-text-subtle">
          {`${TROUBLE} You can choose to ${isDegraded ? 'try anyway' : 'get notified'} ${RETREAT}`}
        </Text.ParagraphLarge>
      </ScrollBox>
      <Box gap={2}>
        {isDegraded ? (
          <Button
            label="Let's try anyway"
            width="full-width"
            isLoading={isStarting}
            onPress={() => void tryAnyway()}
          />
        ) : (
          <Button label="Get notified" width="full-width" onPress={getNotified} />
        )}
        <Button variant="secondary" label="Close" width="full-width" onPress={onClose} />
      </Box>
    </SafeAreaBox>
  );
}
