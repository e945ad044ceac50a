/*
 * Lists four money-saving offers above a "Continue" button, for users whose bank could not be
 * linked. Title, description and analytics names come from the caller, so several failure screens
 * can share the layout. Each press is tracked first and then runs the caller's callback.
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
 * Each row holds the callback's prop name, the icon, the label and the description. The label is
 * also the value sent to analytics, so rewording it changes the reported data.
 */
const OPTIONS = [
  ['navigateToBills', 'lowerBills', 'Lower your bills', 'We negotiate with your providers'],
  ['navigateToLoans', 'moneyStack', 'Explore a personal loan', 'Pay off debt with one payment'],
  ['navigateToTrellis', 'car', 'Compare car insurance', 'See quotes from several insurers'],
  ['navigateToCurrent', 'bankBuilding', 'Open a checking account', 'At a bank you can link'],
] as const;

/**
 * Derived from `OPTIONS`, so a new row there makes its callback a required prop for the callers.
 */
export type AffiliateActions = Record<(typeof OPTIONS)[number][0] | 'onContinue', () => void>;

interface Props extends AffiliateActions {
  title: string;
  description: string;
  eventPrefix: string;
  /** The analytics event's property that contains the name of the pressed button. */
  eventProperty: string;
}

/** Shows ways to save money that do not need a linked bank. */
export function AccountLinkFailureAffiliates(props: Props) {
  // Returns a handler and does not run anything itself. With the prefix "Onboarding Unsupported
  // Institution" and the property "cta", pressing the first row sends "Onboarding Unsupported
  // Institution CTA Pressed" with `{ cta: 'Lower your bills' }` and then calls `navigateToBills`.
  const press = (name: string, action: () => void) => () => {
    trackEvent(`${props.eventPrefix} CTA Pressed`, { [props.eventProperty]: name });
    action();
  };
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={
        <OnboardingFooterButton label="Continue" onPress={press('Continue', props.onContinue)} />
      }
    >
      <Box ph={3} pb={2} gap={3}>
        <ScreenTitle title={props.title} description={props.description} />
        <Card variant="secondary">
          {OPTIONS.map(([action, icon, label, description], index) => (
            <ContentRow
              key={action}
              icon={icon}
              label={{ text: label, numberOfLines: 2 }}
              description={{ text: description, numberOfLines: 2 }}
              indicator="chevronRight"
              border={index < OPTIONS.length - 1}
              onPress={press(label, props[action])}
            />
          ))}
        </Card>
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
