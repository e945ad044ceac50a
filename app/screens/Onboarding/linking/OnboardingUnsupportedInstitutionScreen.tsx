/*
 * Offers other ways to save money to a user whose bank can't be connected, with a Continue button
 * to go on without them. One table defines the rows and also the names of the callbacks that the
 * caller must supply. Every press, Continue included, goes through the same helper, which records
 * the event and then runs the callback.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Card,
  ContentRow,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';

/**
 * The order in each entry is callback name, icon, label, description. The callback name is also
 * the React key, so no two rows may share one. The label is sent as the cta of the event as well,
 * so rewording it changes what is tracked.
 */
const OPTIONS = [
  ['navigateToBills', 'lowerBills', 'Lower your bills', 'We negotiate with your providers'],
  ['navigateToLoans', 'moneyStack', 'Explore a personal loan', 'Pay off debt with one payment'],
  ['navigateToTrellis', 'car', 'Compare car insurance', 'See quotes from several insurers'],
  ['navigateToCurrent', 'bankBuilding', 'Open a checking account', 'At a bank that we can link'],
] as const;

/**
 * Derived from the table, so a new row makes its callback a required prop; this relies on "as
 * const" keeping the names as literals.
 */
type Props = Record<(typeof OPTIONS)[number][0] | 'onContinue', () => void>;

export function OnboardingUnsupportedInstitutionScreen(actions: Props) {
  // Returns a handler instead of acting at once, so it can be called during render. The event is
  // recorded first, before the action can leave the screen.
  const press = (cta: string, action: () => void) => () => {
    trackEvent('Onboarding Unsupported Institution CTA Pressed', { cta });
    action();
  };
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={
        <OnboardingFooterButton label="Continue" onPress={press('Continue', actions.onContinue)} />
      }
    >
      <Box ph={3} pb={2} gap={3}>
        <ScreenTitle
          title="Check out these money-saving options"
          description="Even though Plaid can’t connect to your bank, we can still help you save money!"
        />
        <Card variant="secondary">
          {OPTIONS.map(([action, icon, label, description], index) => (
            <ContentRow
              key={action}
              icon={icon}
              label={{ text: label, numberOfLines: 2 }}
              description={{ text: description, numberOfLines: 2 }}
              indicator="chevronRight"
              border={index < OPTIONS.length - 1}
              onPress={press(label, actions[action])}
            />
          ))}
        </Card>
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
