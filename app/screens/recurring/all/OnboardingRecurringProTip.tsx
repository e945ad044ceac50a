/*
 * Shows a closable tip about the menu on each row. Closing it records an event and stores the
 * dismissal, and the list that renders the tip reads that stored value to leave it out.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Icon, Pictogram, Pressable, Row, Text, ThemeProvider } from '~/component-library';
import { dismiss } from '~/state/dismissibles/dismiss';
import { SmallMenuIcon } from './SmallMenuIcon';

// Keeps the tip light in dark mode, too, because the dots of its menu icon are always dark.
const LIGHT = { colorScheme: 'light' } as const;

/**
 * The key must be the same one that `SubscriptionList` passes to `useDismissedValue`; otherwise
 * the tip would stay after it is closed.
 */
function close(): void {
  trackEvent('Subscription list pro tip dismissed');
  dismiss('onboardingRecurringProTip');
}

/**
 * The sentence is split around the icon. Its parts are strings in braces because JSX would drop
 * the spaces at the line ends, and those keep the icon apart from the words.
 */
export const OnboardingRecurringProTip = () => (
  <ThemeProvider theme={LIGHT}>
    <Row
      p={2}
      gap={1.5}
      alignItems="center"
      borderRadius="qz-dimension-border-radius-large"
      backgroundColor="qz-color-fill-semantic-info-subtle"
    >
      <Pictogram name="recurringTip" size={80} />
      <Text.ParagraphRegular flex={1}>
        {'To cancel subscriptions or lower your bills, tap  '}
        <SmallMenuIcon />
        {'  on any of the rows to see your options.'}
      </Text.ParagraphRegular>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close tip"
        alignSelf="flex-start"
        hitSlop={12}
        onPress={close}
      >
        <Icon name="close" size={24} />
      </Pressable>
    </Row>
  </ThemeProvider>
);
